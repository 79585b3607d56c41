import {GENERATE_QUO_LIFE, SAVE_PLAN_LIFE} from '@/core/net/endpoints';
import type {OpenRecord} from '@/core/types/records';
import {post, type Route} from '../../http/routes';
import {toPdf} from '../../world/document';
import {money} from '../../world/money';
import {thaiDate} from '../../world/papers';
import {savePlan} from './savedPlan';

export const quotations: Route[] = [
  post(
    GENERATE_QUO_LIFE,
    async ({body, world}) => {
      const quo_num = world.nextQuotation();
      const {main, additional = []} = body;
      const data = await toPdf({
        title: 'ใบเสนอราคาประกันชีวิต',
        subtitle: `เลขที่ ${quo_num}   วันที่ ${thaiDate()}`,
        facts: [
          ['ชื่อผู้เอาประกัน', [body.title, body.name, body.lastname].filter(Boolean).join(' ')],
          ['เพศ / อายุ', `${body.sex === 'M' ? 'ชาย' : 'หญิง'} / ${body.age} ปี`],
          ['บริษัทประกัน', body.company],
          ['ชุดแพ็กเกจ', body.set_package_name],
          ['งวดการชำระ', body.pay_period],
          ['เบี้ยรวมต่อปี', `${money(body.total_premium)} บาท`],
          ['เบี้ยต่องวด', `${money(body.total_premium_per_period)} บาท`],
        ],
        table: {
          heads: ['แบบประกัน', 'ทุนประกัน', 'เบี้ยต่อปี'],
          rows: [main, ...additional].map(({name_package, sum_insured, option, premium}: OpenRecord) => [
            name_package,
            money(sum_insured ?? option),
            money(premium),
          ]),
        },
      });
      const filename = `life_${quo_num}.pdf`;
      return {quo_num, filename, url: world.files.save({name: filename, type: 'application/pdf', data})};
    },
    {main: 'แผนหลัก', name: 'ชื่อ'},
  ),
  post(SAVE_PLAN_LIFE, (call) => savePlan(call, 'auto'), {main: 'แผนหลัก', name: 'ชื่อ'}),
];
