/*
 * Registers the routes of the web site: stored files, documents drawn on request, pictures, HTML
 * pages and form scripts. Handlers fetch the state with `world()` during the request, look up the
 * record that the URL names and throw `notFound` if it is missing. Two flows change that state:
 * paying removes an invoice that the payment pages showed before, and signing completes an
 * application and informs the app. The form scripts are registered last, by a separate function
 * that shares the same `world`.
 */
import type {FastifyInstance, FastifyReply, FastifyRequest} from 'fastify';
import {B2C_PATH, SEND_CODE_NEW, SEND_CODE_TRANFER, UPDATE_PROFILE_AX} from '@/core/net/endpoints';
import {notFound} from '../http/refusal';
import type {ServerContext} from '../http/server';
import {sheetPaper} from '../seed/campaignFiles';
import {type Paper, toPdf, toPng} from '../world/document';
import {WEB} from '../world/files';
import {addFakeSignatures, applicationPaper, awaitsCustomers} from '../world/lifeApplication';
import {recordPaymentAndNotifyUser} from '../world/paid';
import {jobPaper} from '../world/papers';
import {answerPaper, fromForm, type PriceCheck, receivedInsurerResponses} from '../world/priceChecks';
import {
  bankPage,
  cardPage,
  externalPage,
  externalPages,
  homePage,
  page,
  signedPage,
  signPage,
  viewerPage,
} from './pages';
import {pictureAt} from './pictures';

const HTML = 'text/html; charset=utf-8';

/** Sends a document as an image if `type` is "png", otherwise as a PDF. */
const sendPaper = async (reply: FastifyReply, paper: Paper, type: string) =>
  type === 'png' ? reply.type('image/png').send(toPng(paper)) : reply.type('application/pdf').send(await toPdf(paper));

/** The page on which customers sign their application for life insurance. */
interface SignRoute {
  Params: {quoNum: string};
}

/** Serves the broker's web site, the file store and the external pages that the app opens. */
export function serveWeb(server: FastifyInstance, {world}: ServerContext) {
  // Returns a placeholder for the image version of a stored PDF.
  const pictureOfPdf = (name: string) =>
    toPng({title: 'เอกสาร', subtitle: decodeURIComponent(name), facts: [], notes: ['ภาพของเอกสารที่แนบมา']});

  server.get('/files/*', async (request, reply) => {
    // Drops the query but leaves the path percent-encoded, and this form is what the file store is
    // asked for. Only the placeholder decodes the name, to print it.
    const path = request.url.split('?')[0];
    const file = world().files.read(path);
    if (file) return reply.type(file.type).send(file.data);
    // A PNG that isn't stored is still served if a PDF of the same name is: "a.png" then yields a
    // placeholder for "a.pdf". For paths without the ending ".png", `replace` changes nothing, so
    // the file stays missing.
    if (!world().files.read(path.replace(/\.png$/, '.pdf'))) throw notFound('ไฟล์');
    return reply.type('image/png').send(pictureOfPdf(path.split('/').at(-1)!));
  });

  server.get<{Params: {kind: string; file: string}}>('/documents/:kind/:file', async ({params}, reply) => {
    const {kind, file} = params;
    // "Q1.png" gives the number "Q1" and the type "png". Any other ending, or none, leads to a PDF
    // in `sendPaper`.
    const [quoNum, type] = file.split('.');
    const job = world().jobs.find(({quo_num}) => quo_num === quoNum);
    // An unknown job and a kind for which `jobPaper` has no paper both end in the same "not found"
    // reply.
    const paper = job && (kind === 'application' ? applicationPaper(job) : jobPaper(kind, job));
    if (!paper) throw notFound('เอกสาร');
    return sendPaper(reply, paper, type);
  });

  server.get<{Params: {order: string; file: string}}>('/answers/:order/:file', async ({params}, reply) => {
    const {order, file} = params;
    const [index, type] = file.split('.');
    const check = world().priceChecks.find(({order_run}) => order_run === order);
    // The number in the file name is a position that starts at 0, so "1.pdf" is the second
    // response. Text that is no number becomes `NaN`, which finds no element and ends in "not
    // found".
    const answer = check && receivedInsurerResponses(check)[Number(index)];
    if (!answer) throw notFound('เอกสาร');
    return sendPaper(reply, answerPaper(answer), type);
  });

  server.get<{Params: {company: string; file: string}}>('/sheets/:company/:file', async ({params}, reply) => {
    const {company, file} = params;
    // Takes the part after the last dot, so names may contain further dots and capitals:
    // "Plan.A.PDF" counts as "pdf". Unlike the routes above, this one refuses other endings
    // instead of falling back to a PDF.
    const type = file.split('.').at(-1)!.toLowerCase();
    if (type !== 'pdf' && type !== 'png') throw notFound('เอกสาร');
    return sendPaper(reply, sheetPaper(company, file), type);
  });

  server.get<{Querystring: {url?: string}}>('/viewer', async ({query}, reply) =>
    reply.type(HTML).send(viewerPage(query.url ?? '')),
  );

  // The folders share one handler, since `pictureAt` chooses the picture by the end of the path
  // and not by this first folder.
  for (const folder of ['asset', 'fileagent', 'public', 'reward'])
    server.get(`/${folder}/*`, async (request, reply) => {
      const picture = pictureAt(request.url.split('?')[0]);
      if (!picture) throw notFound('รูปภาพ');
      // Browsers may cache these images, except the receipts for a user's commissions.
      const isOwn = request.url.startsWith('/asset/commission/');
      if (!isOwn) reply.header('Cache-Control', 'public, max-age=3600');
      // The type is PNG even for paths that end in ".jpg", which `pictureAt` accepts too.
      return reply.type('image/png').send(picture);
    });

  server.get<{Params: {type: string}}>('/manual.:type', async ({params}, reply) => {
    // `as const` keeps each pair a tuple of two, as `Fact` requires. Without it, the pairs would
    // be inferred as arrays of any length and not fit `Paper`.
    const paper = {
      title: 'คู่มือการใช้งาน',
      subtitle: 'แอปพลิเคชันสำหรับตัวแทน',
      facts: [
        ['1', 'เช็คเบี้ยประกัน'],
        ['2', 'ออกใบเสนอราคา'],
        ['3', 'ชำระเงิน'],
        ['4', 'แจ้งงานและติดตามสถานะ'],
      ],
    } as const;
    return sendPaper(reply, paper, params.type);
  });

  server.get('/', async (_request, reply) => reply.type(HTML).send(homePage()));

  for (const [path, title] of Object.entries(externalPages))
    for (const url of [`/${path}`, `/${path}/*`])
      server.get(url, async (request, reply) => reply.type(HTML).send(externalPage(title, decodeURI(request.url))));

  // Serves PDFs about the job whose quotation number is in the query.
  for (const [url, kind] of Object.entries({'/covernote2.php': 'covernote', '/gen_exam.php': 'contract'}))
    server.get<{Querystring: Record<string, string>}>(url, async ({query}, reply) => {
      // Compares the values of all parameters, so the name under which the number is sent doesn't
      // matter.
      const values = Object.values(query);
      const job = world().jobs.find(({quo_num}) => values.includes(quo_num));
      if (!job) throw notFound('ใบเสนอราคา');
      // The `!` relies on `jobPaper` knowing both kinds listed above. A kind added there must be
      // known to it as well, or `toPdf` would receive `undefined`.
      return reply.type('application/pdf').send(await toPdf(jobPaper(kind, job)!));
    });

  // Lists only open invoices to be paid by QR code. A paid one is gone the next time the page
  // loads, since `/pay` deletes it.
  server.get('/bank', async (_request, reply) =>
    reply.type(HTML).send(bankPage([...world().invoices.values()].filter(({way}) => way === 'qr'))),
  );
  server.get<{Params: {reference: string}}>('/card-payment/:reference', async ({params}, reply) => {
    const invoice = world().invoices.get(params.reference);
    if (!invoice) throw notFound('รายการชำระเงิน');
    return reply.type(HTML).send(cardPage(invoice));
  });
  server.post<{Params: {reference: string}}>('/pay/:reference', async ({params: {reference}}, reply) => {
    const invoice = world().invoices.get(reference);
    if (!invoice) throw notFound('รายการชำระเงิน');
    recordPaymentAndNotifyUser(world(), invoice);
    // Removing the invoice makes a repeated request end in "not found" above, instead of recording
    // the same payment twice.
    world().invoices.delete(reference);
    return reply.type(HTML).send(page('ชำระเงินเรียบร้อยแล้ว', '<p>กลับไปที่แอปพลิเคชันเพื่อทำรายการต่อ</p>'));
  });

  // Shared by both signing routes, so that showing and submitting the form accept the same jobs:
  // those with this number that are signed online.
  const applicationOf = ({params: {quoNum}}: FastifyRequest<SignRoute>) => {
    const job = world().jobs.find((each) => each.quo_num === quoNum && each.sign_method === 'online');
    if (!job) throw notFound('ใบคำขอ');
    return job;
  };
  server.get<SignRoute>('/sign/:quoNum', async (request, reply) => {
    const job = applicationOf(request);
    return reply.type(HTML).send(awaitsCustomers(job) ? signPage(job) : signedPage());
  });
  server.post<SignRoute>('/sign/:quoNum', async (request, reply) => {
    const job = applicationOf(request);
    // If the application no longer awaits its customers, the form changes nothing and sends no
    // second event, but the customer still sees the page for signed applications.
    if (awaitsCustomers(job)) {
      addFakeSignatures(job);
      world().tell(job.cuscode, 'onSignSuccess', {quo_num: job.quo_num});
    }
    return reply.type(HTML).send(signedPage());
  });

  // `new URL` without a base needs a complete address, so `B2C_PATH` must be one. Only its path is
  // registered here.
  server.get(new URL(B2C_PATH).pathname, async (request) => {
    const {profile} = world().userOf(String(request.headers.authorization ?? ''));
    return {success: true, message: 'สำเร็จ', result: {link: `${WEB}/customer-app?uid=${profile.cuscode}`}};
  });

  serveUploadScripts(server, world);
}

/**
 * Serves the web site's PHP scripts that receive forms. Unlike the API, they require no token, and their responses have
 * other formats.
 */
function serveUploadScripts(server: FastifyInstance, world: ServerContext['world']) {
  // The outer call fixes the flow and the reply, and the function it returns handles the requests.
  // Thus both scripts store price checks alike, although one answers with an object and the other
  // with plain text.
  const priceCheckHandler = (flow: PriceCheck['flow'], response: unknown) => async (request: FastifyRequest) => {
    const check = fromForm(flow, request.fields);
    // Incomplete forms get a normal response whose `status` is "error", not a thrown refusal, and
    // nothing is stored.
    if (!check.order_run || !check.insurers.length || !request.uploads.length)
      return {status: 'error', message: 'กรุณากรอกข้อมูลให้ครบ'};
    const {priceChecks} = world();
    const earlier = priceChecks.findIndex(({order_run}) => order_run === check.order_run);
    // A form sent again replaces the earlier check with the same `order_run`, and the new one
    // moves to the front. The test for -1 matters, because `splice(-1, 1)` would remove the last
    // check of the list.
    if (earlier >= 0) priceChecks.splice(earlier, 1);
    priceChecks.unshift(check);
    return response;
  };
  server.post(SEND_CODE_TRANFER, priceCheckHandler('CODE', {status: 'success'}));
  server.post(SEND_CODE_NEW, priceCheckHandler('NEW', 'OK'));
  // Only checks that the user exists. The submitted data are not stored.
  server.post(UPDATE_PROFILE_AX, async ({fields}) => {
    if (!world().find(fields.cuscode)) throw notFound('รหัสนายหน้า');
    return {status: 'success'};
  });
}
