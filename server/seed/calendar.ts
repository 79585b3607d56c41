/*
 * Supplies calendar events at fixed distances from the current day, including today, the past and
 * the next month. They are built on each call, so their dates move along with the clock.
 */
import type {CalendarEventItem} from '@/core/records/home';
import {day} from '../clock';
import {WEB} from '../world/files';

/**
 * Start and end share one day, so an event cannot run past midnight. The offset pins times to Thai
 * time, and `overrides` comes last to replace the blank fields.
 */
const event = (
  days: number,
  from: string,
  to: string,
  topic: string,
  overrides: Partial<CalendarEventItem>,
): CalendarEventItem => ({
  topic,
  name: topic,
  time: `${from} - ${to} น.`,
  date_start: `${day(days)}T${from}:00+07:00`,
  date_end: `${day(days)}T${to}:00+07:00`,
  meeting: '',
  location: '',
  detail: '',
  ...overrides,
});

export const calendarEvents = () => [
  event(0, '13:30', '15:00', 'ประชุมทีมขายประจำสัปดาห์', {
    meeting: `${WEB}/meeting/weekly`,
    detail: 'เตรียมยอดขายของสัปดาห์ก่อนมาด้วยนะคะ',
  }),
  event(2, '09:00', '12:00', 'อบรมประกันรถสำหรับตัวแทนใหม่', {
    location: 'ศูนย์ฝึกอบรมคูฟ ลาดพร้าว',
    detail: `ดูเอกสารประกอบได้ที่ ${WEB}/manual.pdf ก่อนวันอบรม`,
  }),
  event(2, '13:00', '14:00', 'ถามตอบเรื่องเคลม', {meeting: `${WEB}/meeting/claim`}),
  event(11, '18:00', '21:00', 'งานมอบรางวัลตัวแทนดีเด่น', {location: 'โรงแรมริมน้ำ กรุงเทพฯ'}),
  event(-6, '10:00', '11:30', 'แนะนำแผนประกันสุขภาพใหม่', {meeting: `${WEB}/meeting/health`}),
  event(33, '09:00', '16:00', 'สอบใบอนุญาตนายหน้า', {location: 'ศูนย์สอบราชเทวี'}),
];
