/*
 * Builds the chat rooms that exist at the start, with messages whose times are relative to now. A
 * compact description of a room is expanded into full message records, all written and read by the
 * same staff account. Each call creates new message ids, so a caller that needs stable ids has to
 * keep the result.
 */
import {randomUUID} from 'node:crypto';
import {ago} from '../clock';
import type {ChatMessage, ChatRoom} from '../world/chat';

/**
 * Joins each room as its first member and sends all of its messages.
 */
const staff = {code: 'KVS001', name: 'เจ้าหน้าที่คูฟ'};

/**
 * `said` pairs a message's age in minutes with its text. The order is kept as given, so list the
 * oldest first, as with 2900, 1500 and 35 in room 101.
 */
const room = (roomId: string, displayName: string, ranks: number[], members: string[], said: [number, string][]) =>
  ({
    roomId,
    displayName,
    ranks,
    members: [staff.code, ...members],
    messages: said.map(
      ([minutes, text]): ChatMessage => ({
        _id: randomUUID(),
        messageId: randomUUID(),
        roomId,
        displayName,
        type: 'message',
        text,
        message: text,
        createdAt: ago(minutes).toISOString(),
        timestamp: ago(minutes).toISOString(),
        user: {_id: staff.code, name: staff.name, avatar: ''},
        sendby: staff.code,
        readBy: [staff.code],
      }),
    ),
  }) satisfies ChatRoom;

/**
 * Room 103 has no members besides the staff account, and only ranks 3 and 4.
 */
export const chatRooms = (): ChatRoom[] => [
  room(
    '101',
    'ประกาศข่าวสารตัวแทน',
    [1, 2, 3, 4],
    ['KV10001', 'ZR20001', 'KVX30001', 'KV70001'],
    [
      [2900, 'สวัสดีค่ะ ยินดีต้อนรับสู่กลุ่มประกาศข่าวสารตัวแทนคูฟ'],
      [1500, 'เดือนนี้แจ้งงานประกันรถชั้น 1 ครบ 5 กรมธรรม์ รับค่าส่งเสริมการขายเพิ่มค่ะ'],
      [35, 'แจ้งปิดรับงานคุ้มครองวันนี้เวลา 18.00 น. นะคะ'],
    ],
  ),
  room(
    '102',
    'ปรึกษางานประกันรถ',
    [1, 2, 3, 4],
    ['KV10001', 'KVX30001'],
    [
      [4300, 'สอบถามเรื่องเอกสารตรวจสภาพรถได้ในกลุ่มนี้ค่ะ'],
      [180, 'รูปถ่ายรถต้องเห็นป้ายทะเบียนชัดเจนทั้งด้านหน้าและด้านหลังนะคะ'],
    ],
  ),
  room('103', 'อบรมประกันชีวิต', [3, 4], [], [[600, 'เปิดรับสมัครอบรมรอบใหม่แล้วค่ะ']]),
];
