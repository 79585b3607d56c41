/** An insurer with its own rules in most steps of a sale. The servers use this name. */
export const SOMPO = 'ซมโปะประกันภัย';
