import type {InstallmentToPay} from '@/core/records/installment';
import {WEB} from '../world/files';

export interface Insurer {
  name: string;
  /** Factor by which the insurer's premiums are multiplied. Quotations for life insurance don't use it. */
  level: number;
  /** Whether the insurer sells compulsory motor cover. */
  prb: boolean;
  tel: string;
  email: string;
}

const insurer = (name: string, level: number, prb = true, code = 100 + Math.round(level * 100)): Insurer => ({
  name,
  level,
  prb,
  tel: `02${String(code).padStart(3, '0')}${String(code * 7)
    .padStart(4, '0')
    .slice(-4)}`,
  email: `care${code}@example.com`,
});

/** Insurers for which the app has special rules. Their names must be the same as in the app. */
export const THANACHART = 'ธนชาตประกันภัย';
export const KRUNGTHAI = 'กรุงไทยพานิชประกันภัย';
export const SOMPO = 'ซมโปะประกันภัย';

export const insurers: readonly Insurer[] = [
  insurer('สยามมั่นคงประกันภัย', 1.04),
  insurer('ธารารักษ์ประกันภัย', 0.97),
  insurer('ภูผาประกันภัย', 0.93),
  insurer('บูรพาร่มเย็นประกันภัย', 0.9, false),
  insurer('ล้านนาพิทักษ์ประกันภัย', 1.01),
  insurer('อันดามันประกันภัย', 1.08),
  insurer(THANACHART, 1.06),
  insurer(KRUNGTHAI, 0.99),
  insurer(SOMPO, 1.02),
];

/** Insurers that can send motor policies by e-mail. */
const electronic = ['ล้านนาพิทักษ์ประกันภัย', 'อันดามันประกันภัย', THANACHART];
export const isElectronic = (name: unknown) => electronic.includes(String(name));

export const lifeInsurers: readonly Insurer[] = [
  insurer('รุ่งอรุณประกันชีวิต', 1.0),
  insurer('สายธารประกันชีวิต', 1.05),
  insurer('ร่มโพธิ์ประกันชีวิต', 0.95),
  insurer('ปิ่นทองประกันชีวิต', 1.1),
  insurer('เรือนแก้วประกันชีวิต', 0.92),
  insurer('ฟ้าครามประกันชีวิต', 0.98),
];

/** A fictional bank account for premiums that are paid directly to the insurer. */
export const insurerAccount: Partial<InstallmentToPay> = {
  na_bank: 'ธนาคารกสิกรไทย',
  no_bank: '000-0-00099-0',
};

/** Returns the URL of the logo of an insurer or a car brand, for places that also show the name. */
export const logo = (name: string) => `${WEB}/asset/logo/${encodeURIComponent(name)}.png`;

/** Returns the URL of a logo that includes the name, for lists that show only logos. */
export const namedLogo = (name: string) => `${WEB}/asset/named-logo/${encodeURIComponent(name)}.png`;

export const insurerOf = (name: unknown): Insurer =>
  [...insurers, ...lifeInsurers].find((each) => each.name === name) ?? insurers[0];
