/** An insurer for which most steps of a sale have rules of their own, by the name that the servers use. */
export const SOMPO = 'ซมโปะประกันภัย';
