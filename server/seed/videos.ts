/*
 * Lists the guide videos, numbering ids, pictures and links from 1 by position.
 */
import {WEB} from '../world/files';

export const videos = ['เริ่มต้นใช้งานแอปพลิเคชัน', 'เช็คเบี้ยประกันรถออโต้', 'แจ้งงานและติดตามสถานะ'].map((title, index) => ({
  video_id: index + 1,
  title,
  img_url: `${WEB}/asset/guide${index + 1}.png`,
  ytb_link: `${WEB}/guide-video?no=${index + 1}`,
}));
