/** Factor for stamp duty and value-added tax on a premium. */
const TAXES = 1.0743;

export const baht = (amount: number) => Math.round(amount * 100) / 100;

/** Parses an amount: a number, or a string such as "1,500.00". Returns 0 if it isn't a number. */
export const amountOf = (value: unknown): number => Number(String(value ?? '').replace(/,/g, '')) || 0;

export const beforeTax = (premium: unknown) => baht(amountOf(premium) / TAXES);
export const withTax = (net: number) => baht(net * TAXES);
export const money = (value: unknown) =>
  amountOf(value).toLocaleString('en', {minimumFractionDigits: 2, maximumFractionDigits: 2});

/** Returns the total of a field over all rows. */
export const sum = <Row extends object>(rows: readonly Row[], key: keyof Row): number =>
  baht(rows.reduce((total, row) => total + amountOf(row[key]), 0));
