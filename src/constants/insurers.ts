/** An insurer's name on the servers. Its personal accident plan has its own covers, occupations and premiums. */
export const SOMPO = 'ซมโปะประกันภัย';
