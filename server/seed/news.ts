/*
 * Holds constant sample content: news items, department contacts and sales staff. Page, image and
 * LINE addresses are all built on `WEB`, so they follow that one base address.
 */
import type {SalesContact} from '@/core/records/account';
import type {NewsItem, StaffContacts} from '@/core/records/home';
import {WEB} from '../world/files';

/**
 * `description` holds the address of a page, not a text. Items of type `pin` have an empty
 * `image`.
 */
export const news: readonly NewsItem[] = [
  {
    type: 'news',
    title: 'โปรแรงส่งท้ายปี ประกันรถชั้น 1',
    description: `${WEB}/news/1`,
    image: `${WEB}/asset/news1.png`,
  },
  {type: 'news', title: 'เดินทางอุ่นใจทุกทริป', description: `${WEB}/news/2`, image: `${WEB}/asset/news2.png`},
  {type: 'news', title: 'อบรมตัวแทนใหม่ออนไลน์', description: `${WEB}/news/3`, image: `${WEB}/asset/news3.png`},
  {type: 'pin', title: 'แจ้งงานคุ้มครองวันนี้ได้ถึงเวลา 18.00 น.', description: `${WEB}/news/4`, image: ''},
  {type: 'pin', title: 'เพิ่มช่องทางผ่อน 0% สูงสุด 10 งวด', description: `${WEB}/news/5`, image: ''},
];

/**
 * Inserts the name without encoding it, so it must already be valid in a URL: `kuvlife1` gives
 * `WEB` plus `/line/kuvlife1`.
 */
const line = (name: string) => `${WEB}/line/${name}`;

/**
 * Phone and LINE entries are separate lists for non-motor, whereas each `life` entry wraps both
 * for one person in `contacts`.
 */
export const contacts: StaffContacts = {
  non_tel: [
    {tel: '021000101', name: 'ฝ่าย Non-motor'},
    {tel: '021000102', name: 'ฝ่ายประกันชีวิต'},
  ],
  non_line: [{line: line('kuvnonmotor'), line_name: '@kuvnonmotor'}],
  life: [
    {contacts: {tel: '021000111', name: 'คุณวิภา', line: line('kuvlife1'), line_name: '@kuvlife1'}},
    {contacts: {tel: '021000112', name: 'คุณอนันต์', line: line('kuvlife2'), line_name: '@kuvlife2'}},
  ],
};

/** The broker's sales staff, whom users can contact. */
export const salesStaff: readonly Required<SalesContact>[] = [
  {mem: 'KVS001', name: 'ศิริพร แก้วใส', tel: '0890000001', line_ac: line('kvs001'), email: 'kvs001@example.com'},
  {mem: 'KVS002', name: 'ปรีชา มีสุข', tel: '0890000002', line_ac: line('kvs002'), email: 'kvs002@example.com'},
  {mem: 'KVS003', name: 'นภา รุ่งเรือง', tel: '0890000003', line_ac: line('kvs003'), email: 'kvs003@example.com'},
];
