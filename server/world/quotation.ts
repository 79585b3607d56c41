/*
 * Builds the content of a quotation from a request that holds either a list of chosen plans or one
 * plan entered directly. `quotationOf` first turns the request into plans, then adds prices to
 * each, and finally arranges them as rows and columns next to the facts about the customer and the
 * insured car or item. The request stays the source for facts, conditions and compulsory cover,
 * while sums come from the converted plans. Nothing is stored here.
 */
import {getFlow, isMotor} from '@/core/lib/jobs/flows';
import {coverClassText} from '@/core/lib/motor/coverClass';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {QuotationRequest} from '@/core/records/quotation';
import type {OpenRecord} from '@/core/types/records';
import {Refusal} from '../http/refusal';
import {compulsoryPrice} from '../seed/motorOptions';
import type {Account} from './account';
import type {Fact} from './document';
import {FUND, fullPremiumFromOfficerPrice} from './fund';
import {type Plan, priceOf} from './job';
import {amountOf, baht, money} from './money';
import {coversOf} from './nonMotorPrices';
import {compulsoryPlan, keyedPlan, planOfText} from './plans';
import {amountRows, coverSections, type Labels} from './quotationCovers';
import type {Quotation} from './quotationPage';

/**
 * Leaves out empty parts, so a missing last name or district causes no double space.
 */
const words = (...parts: unknown[]) => parts.filter(Boolean).join(' ');

/** Returns the plans in a request for a quotation: the list `no`, or a single plan whose data is in `body` itself. */
function offersOf(flow: string, body: QuotationRequest): Plan[] {
  const plans = body.no ?? [];
  // Without a list, the company is the minimum that identifies a single plan.
  if (!plans.length && !body.company) throw new Refusal('กรุณาเลือกแผนประกันอย่างน้อย 1 แผน');
  // `keyedPlan` comes last so that its numeric amounts replace the raw values from the request.
  if (!plans.length) return [{...body, ...keyedPlan(body, body.amount_prb)}];
  // Applies to plans given as text. With any other `prb`, their compulsory premium is 0.
  const compulsory = body.prb === 'yes' ? compulsoryPrice(body.no_car) : 0;
  return plans.map((plan) => {
    if (typeof plan === 'string') {
      const offer = planOfText(plan, body.package_chosse ?? [], compulsory);
      // Derives covers from the sum insured: for HOME and 500,000, `damage1` is 500,000 and
      // `damage2` 250,000. Fields of the offer itself take precedence.
      return {...coversOf(flow, amountOf(offer.assured_insurance_capital1)), ...offer};
    }
    // An entry that isn't text counts as compulsory cover only, so just its company and compulsory
    // premium are used.
    return compulsoryPlan(plan.company_name, plan.data.amount_prb);
  });
}

/** Adds the total price and its parts to a plan. */
function pricedOffer(plan: Plan, {prb, is_government_officer}: QuotationRequest) {
  const {amount_inc, priceprb, total} = priceOf({...plan, prb});
  const premium = is_government_officer ? fullPremiumFromOfficerPrice(amount_inc) : amount_inc;
  // Zero unless the customer is a government officer. If the full premium is 10,000 and the
  // officer's price 9,000, this is -1,000, so both rows add up to the price paid.
  return {...plan, premium, fund: baht(amount_inc - premium), priceprb, total};
}

/**
 * The keys are fields that `pricedOffer` adds. `total` isn't among them, as it has its own row in
 * the quotation.
 */
const priceParts: Labels = {premium: 'เบี้ยประกัน (รวมภาษีอากร)', fund: 'ส่วนลด กบข.', priceprb: 'พ.ร.บ.'};

type Customer = Pick<
  QuotationRequest,
  'title' | 'name' | 'lastname' | 'tel' | 'address' | 'district' | 'amphoe' | 'province' | 'zipcode'
>;

export const customerFacts = (body: Customer): Fact[] => [
  ['ชื่อ', words(body.title, body.name, body.lastname)],
  ['โทรศัพท์', convertStrToFormat(body.tel, 'phone_number')],
  ...(body.address
    ? [['ที่อยู่', words(body.address, body.district, body.amphoe, body.province, body.zipcode)] as const]
    : []),
];

function carFacts(body: QuotationRequest): Fact[] {
  // `repair_car` is used only if `repair_type` is undefined, not if it is an empty string.
  const {type, repair_type = body.repair_car} = body;
  return [
    ['รุ่น', words(body.brands ?? body.brand, body.series, body.sub_series)],
    ['ปี', String(body.year ?? '')],
    ['ทะเบียน', words(body.number_car, body.carprovince)],
    ['ประเภท', body.prb === 'yeson' ? 'พ.ร.บ.' : coverClassText({type, repair_type})],
  ];
}

/** Labels for the search criteria of non-motor plans. */
const searched = {
  type: 'ทรัพย์สิน',
  material_type: 'อาคาร',
  area: 'พื้นที่',
  waranty: 'ระยะเวลา',
  type_personal: 'สำหรับ',
  personal: 'จำนวนคน',
  age: 'อายุ',
  carreer: 'อาชีพ',
  traveler_type: 'ผู้เดินทาง',
  departure: 'ต้นทาง',
  destination: 'ปลายทาง',
  start_date: 'วันไป',
  end_date: 'วันกลับ',
} satisfies Partial<Record<keyof QuotationRequest, string>>;

/**
 * Rows follow the order of `searched`, not of the request, and criteria without a value are
 * skipped.
 */
const searchFacts = (body: OpenRecord): Fact[] =>
  Object.entries(searched)
    .filter(([key]) => body[key])
    .map(([key, label]) => [label, convertStrToFormat(body[key], key.endsWith('_date') ? 'date' : undefined)]);

/** Creates the content of a quotation from the request for it. */
export function quotationOf(flow: string, body: QuotationRequest, seller: Account): Quotation {
  // The order of these offers determines the order of both `companies` and the totals, so they
  // must not be sorted separately.
  const offers = offersOf(flow, body).map((plan) => pricedOffer(plan, body));
  const parts = amountRows(priceParts, offers, money);
  // Compulsory cover alone overrides the requested type. An empty `type_insure` falls back to the
  // flow.
  const type = body.prb === 'yeson' ? 'พ.ร.บ.' : body.type_insure || getFlow(flow);
  const isByInstalments = body.show_ins === 'yes';
  const isCar = isMotor(flow);
  return {
    type,
    customer: customerFacts(body),
    insured: isCar ? carFacts(body) : [['ประเภท', type], ...searchFacts(body)],
    brand: isCar ? (body.brands ?? body.brand) : undefined,
    companies: offers.map(({company}) => company),
    sections: [...coverSections(flow, body, offers), ...(parts.length > 1 ? [{title: 'เบี้ยประกัน', rows: parts}] : [])],
    total: ['เบี้ยประกันรวม', ...offers.map(({total}) => money(total))],
    conditions: [
      ...(isByInstalments ? [`ผ่อนชำระได้ ${body.type_pay} งวด`] : []),
      ...(isByInstalments && body.is_government_officer
        ? [`เมื่อผ่อนชำระ ส่วนลด กบข. เหลือ ${FUND.com_ins}% ของเบี้ยประกัน`]
        : []),
      ...(amountOf(body.discount) ? [`ส่วนลดเพิ่มเติม ${money(body.discount)} บาท`] : []),
    ],
    seller,
  };
}
