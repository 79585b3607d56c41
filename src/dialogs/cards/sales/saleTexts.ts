/*
 * Builds short texts for sales and teams from loosely typed records.
 */
import {moneyText} from '@/core/lib/text/formats';
import type {OpenRecord} from '@/core/types/records';

export const isMotor = ({type_insure}: OpenRecord) => type_insure === 'ประกันรถ';

/**
 * '2+' and 'ซ่อมอู่' give "ชั้น 2+ ซ่อมอู่"; empty parts are dropped without leaving a double
 * space.
 */
export const coverText = ({type, repair_type}: OpenRecord) => ['ชั้น', type, repair_type].filter(Boolean).join(' ');

export const inBaht = (amount: unknown) => `${moneyText(amount)} บาท`;

export const teamSizeText = (members?: number) => `สมาชิกทีม ${moneyText(members)} คน`;
