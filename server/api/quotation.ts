import {
  GEN_BILL_INSTALLMENT,
  GENERATE_QUO_CAMPAIGN,
  GENERATE_QUO_HEALTH,
  GENERATE_QUO_HOME,
  GENERATE_QUO_KEY,
  GENERATE_QUO_KEY_DISEASE,
  GENERATE_QUO_KEY_GROUP,
  GENERATE_QUO_KEY_HEALTH,
  GENERATE_QUO_KEY_HOME,
  GENERATE_QUO_KEY_MISCELL,
  GENERATE_QUO_KEY_PA,
  GENERATE_QUO_KEY_RISK,
  GENERATE_QUO_KEY_TRANS,
  GENERATE_QUO_KEY_TRAVEL,
  GENERATE_QUO_MISCELL,
  GENERATE_QUO_PA,
  GENERATE_QUO_PRB,
  GENERATE_QUO_TRANS,
  GENERATE_QUO_TRAVEL,
  type Path,
} from '@/core/net/endpoints';
import type {IssuedQuotation} from '@/core/records/quotation';
import type {OpenRecord} from '@/core/types/records';
import {now} from '../clock';
import {Refusal} from '../http/refusal';
import {post, type Route, type SignedCall} from '../http/routes';
import {compulsoryPrice} from '../seed/motorOptions';
import {type Paper, toPdf, toPng} from '../world/document';
import {FUND, officerPremium} from '../world/fund';
import {type Plan, priceOf} from '../world/job';
import {amountOf, baht, money} from '../world/money';
import {thaiDate} from '../world/papers';
import {compulsoryPlan, keyedPlan, planOfText} from '../world/plans';

/** The offers of a quotation: texts of six values, plan records, or the one that the seller typed in. */
function offersOf(body: OpenRecord): Plan[] {
  const plans = ([] as unknown[]).concat(body.no ?? []);
  if (!plans.length && !body.company) throw new Refusal('กรุณาเลือกแผนประกันอย่างน้อย 1 แผน');
  if (!plans.length) return [keyedPlan(body, body.amount_prb)];
  const compulsory = body.prb === 'yes' ? compulsoryPrice(body.no_car) : 0;
  return plans.map((plan) => {
    if (typeof plan === 'string') return planOfText(plan, body.package_chosse ?? [], compulsory);
    const {company_name, data = {}} = plan as OpenRecord;
    return compulsoryPlan(company_name, data.amount_prb);
  });
}

/** What each offer costs. Where that is made of several amounts, they are told apart. */
function priceTable(body: OpenRecord): Paper['table'] {
  const offers = offersOf(body).map((plan) => {
    const {amount_inc, priceprb, total} = priceOf({...plan, prb: body.prb});
    const premium = body.is_government_officer ? officerPremium(amount_inc) : amount_inc;
    return {...plan, premium, fund: baht(premium - amount_inc), priceprb, total};
  });
  const parts = (
    [
      ['เบี้ยประกัน', 'premium'],
      ['ส่วนลด กบข.', 'fund'],
      ['พ.ร.บ.', 'priceprb'],
    ] as const
  ).filter(([, key]) => offers.some((offer) => offer[key]));
  const columns = [
    ['ทุนประกัน', 'assured_insurance_capital1'],
    ...(parts.length > 1 ? [...parts, ['รวม', 'total'] as const] : [['เบี้ยประกัน', 'total'] as const]),
  ] as const;
  return {
    heads: ['บริษัทประกัน', ...columns.map(([head]) => head)],
    rows: offers.map((offer) => [offer.company, ...columns.map(([, key]) => money(offer[key]))]),
  };
}

/** What the seller hands to the customer. Its prices are those that the payment asks for. */
export const quotationPaper = (type: string, body: OpenRecord): Paper => {
  const car = [body.brands ?? body.brand, body.series, body.sub_series, body.year].filter(Boolean).join(' ');
  return {
    title: 'ใบเสนอราคา',
    subtitle: `${type}   วันที่ ${thaiDate()}`,
    facts: [
      ['ชื่อลูกค้า', [body.title, body.name, body.lastname].filter(Boolean).join(' ')],
      ['เบอร์โทรศัพท์', body.tel ?? ''],
      ...(car
        ? ([
            ['รถยนต์', car],
            ['เลขทะเบียน', body.number_car ?? ''],
            [
              'ประเภท',
              body.type && body.prb !== 'yeson'
                ? `ชั้น ${body.type} ${body.repair_type ?? body.repair_car ?? ''}`
                : 'พ.ร.บ.',
            ],
          ] as const)
        : []),
    ],
    table: priceTable(body),
    notes: [
      ...(body.show_ins === 'yes' ? [`ผ่อนชำระได้ ${body.type_pay} งวด`] : []),
      ...(body.show_ins === 'yes' && body.is_government_officer
        ? [`เมื่อผ่อนชำระ ส่วนลด กบข. เหลือ ${FUND.com_ins}% ของเบี้ยประกัน`]
        : []),
      ...(amountOf(body.discount) ? [`ส่วนลดเพิ่มเติม ${money(body.discount)} บาท`] : []),
      'ราคานี้มีผล 7 วันนับจากวันที่ออกใบเสนอราคา',
    ],
  };
};

const make =
  (type: string) =>
  async ({body, world}: SignedCall) => {
    const {order_run} = body;
    const paper = quotationPaper(type, body);
    const filename = `quotation_${now().getTime()}`;
    const data = await toPdf(paper);
    return {
      // Those of an answered price check are files, the others come along.
      url: order_run
        ? world.files.save({name: `${filename}.pdf`, type: 'application/pdf', data})
        : data.toString('base64'),
      order_run,
      url_img: world.files.save({name: `${filename}.png`, type: 'image/png', data: toPng(paper)}),
      filename: `${filename}.pdf`,
      price: compulsoryPrice(body.no_car ?? body.id_car),
    };
  };

const kinds: [Path<IssuedQuotation>, string][] = [
  [GENERATE_QUO_CAMPAIGN, 'ประกันรถ'],
  [GENERATE_QUO_PRB, 'พ.ร.บ.'],
  [GENERATE_QUO_KEY, 'ประกันรถ'],
  [GENERATE_QUO_HOME, 'ประกันบ้าน'],
  [GENERATE_QUO_KEY_HOME, 'ประกันบ้าน'],
  [GENERATE_QUO_PA, 'ประกันอุบัติเหตุ'],
  [GENERATE_QUO_KEY_PA, 'ประกันอุบัติเหตุ'],
  [GENERATE_QUO_TRANS, 'ประกันขนส่ง'],
  [GENERATE_QUO_KEY_TRANS, 'ประกันขนส่ง'],
  [GENERATE_QUO_TRAVEL, 'ประกันการเดินทาง'],
  [GENERATE_QUO_KEY_TRAVEL, 'ประกันการเดินทาง'],
  [GENERATE_QUO_HEALTH, 'ประกันสุขภาพ'],
  [GENERATE_QUO_KEY_HEALTH, 'ประกันสุขภาพ'],
  [GENERATE_QUO_KEY_DISEASE, 'ประกันโรคร้ายแรง'],
  [GENERATE_QUO_KEY_RISK, 'ประกันความเสี่ยงภัย'],
  [GENERATE_QUO_MISCELL, 'ประกันเบ็ดเตล็ด'],
  [GENERATE_QUO_KEY_MISCELL, 'ประกันเบ็ดเตล็ด'],
  [GENERATE_QUO_KEY_GROUP, 'ประกันกลุ่ม'],
];

export const quotation: Route[] = [
  ...kinds.map(([path, type]) => post(path, make(type))),
  post(
    GEN_BILL_INSTALLMENT,
    async ({body, world, user}) => {
      const job = world.jobOf(body.quo_num, user);
      const paper: Paper = {
        title: 'ใบแจ้งหนี้',
        subtitle: `เลขที่ ${job.quo_num}   งวดที่ ${body.current_count}/${body.numpay}`,
        facts: [
          ['ชื่อลูกค้า', job.name],
          ['เลขทะเบียน', body.number_car],
          ['ครบกำหนดชำระ', thaiDate(body.date_pay)],
          ['ค่างวด', `${money(body.money)} บาท`],
          ['ค่าปรับ', `${money(body.fine)} บาท`],
          ['ยอดที่ต้องชำระ', `${money(amountOf(body.money) + amountOf(body.fine))} บาท`],
        ],
      };
      const data = await toPdf(paper);
      return {url: world.files.save({name: `invoice_${job.quo_num}.pdf`, type: 'application/pdf', data})};
    },
    {quo_num: 'เลขที่ใบเสนอราคา', current_count: 'งวดที่'},
  ),
];
