/** Name that the servers use for an insurer whose accident insurance has special rules. */
export const SOMPO = 'ซมโปะประกันภัย';
