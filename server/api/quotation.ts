/*
 * Issues quotations as a PDF and an image, and invoices for single instalments as a PDF. One
 * handler factory serves all quotation endpoints, and the table of paths tells it which kind of
 * insurance to print. The request and the user are turned into a quotation once, and both formats
 * are drawn from that same object, so their contents agree.
 */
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
import type {Flow} from '@/core/records/nonMotor';
import type {IssuedQuotation, QuotationRequest} from '@/core/records/quotation';
import {now} from '../clock';
import {post, type Route, type SignedCall} from '../http/routes';
import {compulsoryPrice} from '../seed/motorOptions';
import {toPdf} from '../world/document';
import {amountOf, money} from '../world/money';
import {thaiDate} from '../world/papers';
import {quotationOf} from '../world/quotation';
import {drawQuotation, printQuotation} from '../world/quotationPage';

/**
 * Returns a handler for one kind of insurance. The flow is fixed when the route list is built, so
 * the request doesn't have to name it.
 */
const issueQuotation =
  (flow: Flow) =>
  async ({body, world, user}: SignedCall<QuotationRequest>) => {
    // Present if the quotation answers a price check. It decides the form of `url` below and is
    // passed back to the app.
    const {order_run} = body;
    const quotation = quotationOf(flow, body, user);
    // The time in milliseconds gives the PDF and the image a common base name and tells apart
    // quotations issued at different moments.
    const filename = `quotation_${now().getTime()}`;
    const data = await printQuotation(quotation);
    return {
      // The PDF of an answered price check is returned as a URL, any other PDF as a base64 string.
      url: order_run
        ? world.files.save({name: `${filename}.pdf`, type: 'application/pdf', data})
        : data.toString('base64'),
      order_run,
      url_img: world.files.save({name: `${filename}.png`, type: 'image/png', data: drawQuotation(quotation)}),
      filename: `${filename}.pdf`,
      price: compulsoryPrice(body.no_car),
    };
  };

/**
 * Pairs an endpoint with its kind of insurance. Several endpoints share a flow, for example the
 * compared and the manually entered home quotation. A new endpoint needs just one more pair here.
 */
const quotationPaths: [Path<IssuedQuotation, QuotationRequest>, Flow][] = [
  [GENERATE_QUO_CAMPAIGN, 'AUTO'],
  [GENERATE_QUO_PRB, 'AUTO'],
  [GENERATE_QUO_KEY, 'AUTO'],
  [GENERATE_QUO_HOME, 'HOME'],
  [GENERATE_QUO_KEY_HOME, 'HOME'],
  [GENERATE_QUO_PA, 'PA'],
  [GENERATE_QUO_KEY_PA, 'PA'],
  [GENERATE_QUO_TRANS, 'TRANS'],
  [GENERATE_QUO_KEY_TRANS, 'TRANS'],
  [GENERATE_QUO_TRAVEL, 'TRAVEL'],
  [GENERATE_QUO_KEY_TRAVEL, 'TRAVEL'],
  [GENERATE_QUO_HEALTH, 'HEALTH'],
  [GENERATE_QUO_KEY_HEALTH, 'HEALTH'],
  [GENERATE_QUO_KEY_DISEASE, 'DISEASE'],
  [GENERATE_QUO_KEY_RISK, 'RISK'],
  [GENERATE_QUO_MISCELL, 'MISCELL'],
  [GENERATE_QUO_KEY_MISCELL, 'MISCELL'],
  [GENERATE_QUO_KEY_GROUP, 'GROUP'],
];

export const quotation: Route[] = [
  ...quotationPaths.map(([path, flow]) => post(path, issueQuotation(flow))),
  post(
    GEN_BILL_INSTALLMENT,
    async ({body, world, user}) => {
      // Looks the job up for this user before the PDF is made. The invoice takes the number and
      // the customer's name from the job, while the dates and amounts come from the request.
      const job = world.jobOf(body.quo_num, user);
      // The total adds the fine to the instalment: 1500 and a fine of 50 are printed as 1550.
      // `amountOf` converts both first, so that they are added as numbers and not joined as text.
      const data = await toPdf({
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
      });
      return {url: world.files.save({name: `invoice_${job.quo_num}.pdf`, type: 'application/pdf', data})};
    },
    {quo_num: 'เลขที่ใบเสนอราคา', current_count: 'งวดที่'},
  ),
];
