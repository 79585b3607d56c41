/*
 * Prints a life quotation as a PDF and, in a separate call, saves the plan as a job. Printing
 * takes a new number and stores the file under it. If the client sends that number back when
 * saving, `createOrUpdateLifeJob` creates the job under the number already printed.
 */
import {getFlow} from '@/core/lib/jobs/flows';
import {GENERATE_QUO_LIFE, SAVE_PLAN_LIFE} from '@/core/net/endpoints';
import {post, type Route} from '../../http/routes';
import {money} from '../../world/money';
import {customerFacts} from '../../world/quotation';
import {type ComparedRow, printQuotation} from '../../world/quotationPage';
import {createOrUpdateLifeJob} from './savedPlan';

export const quotations: Route[] = [
  post(
    GENERATE_QUO_LIFE,
    async ({body, world, user}) => {
      const quo_num = world.nextQuotation();
      // The main plan leads and both tables are built from this list, so their rows have the same
      // order. `additional` has to be an array, even if it is empty.
      const covers = [body.main, ...body.additional];
      // The totals are printed as they come in the request and aren't added up again here. A cover
      // without a sum insured shows its `option` instead.
      const data = await printQuotation({
        type: getFlow('LIFE'),
        number: quo_num,
        customer: customerFacts(body),
        insured: [
          ['เพศ / อายุ', `${body.sex === 'M' ? 'ชาย' : 'หญิง'} / ${body.age} ปี`],
          ['แพ็กเกจ', body.set_package_name],
          ['ชำระ', body.pay_period ?? ''],
        ],
        companies: [body.company ?? ''],
        sections: [
          {
            title: 'ทุนประกัน',
            rows: covers.map(
              ({name_package = '', sum_insured, option}): ComparedRow => [name_package, money(sum_insured ?? option)],
            ),
          },
          {
            title: 'เบี้ยประกันต่อปี',
            rows: [
              ...covers.map(({name_package = '', premium}): ComparedRow => [name_package, money(premium)]),
              ['เบี้ยรวมต่อปี', money(body.total_premium)],
            ],
          },
        ],
        total: ['เบี้ยประกันต่องวด', money(body.total_premium_per_period)],
        conditions: [],
        seller: user,
      });
      const filename = `life_${quo_num}.pdf`;
      return {quo_num, filename, url: world.files.save({name: filename, type: 'application/pdf', data})};
    },
    {main: 'แผนหลัก', name: 'ชื่อ'},
  ),
  post(SAVE_PLAN_LIFE, (call) => createOrUpdateLifeJob(call, 'auto'), {main: 'แผนหลัก', name: 'ชื่อ'}),
];
