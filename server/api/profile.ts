/*
 * Reads and updates the signed-in user's profile: contact data, images, consents, broker card,
 * agent application and adviser. The handlers work directly on `user.profile`, so a change shows
 * in the next reply that reads it. Uploaded files go to `world.files`, and the profile keeps what
 * `save` returns. The flags `ask_card` and `ask_member` record which questions the app still has
 * to ask, and answering them turns the flags off.
 */
import {appManifest} from '@/core/manifest';
import {
  CHANGE_MEM,
  CHECK_CARD,
  EDIT_PROFILE,
  GEN_FA_PDF,
  GET_DETAIL_MEM,
  GET_POLICY,
  GET_PROFILE,
  GET_VERSION,
  UPDATE_BOOK_IMG,
  UPDATE_CARD,
  UPDATE_FORM_AGENT,
  UPDATE_POLICY,
  UPDATE_PROFILE_IMG,
} from '@/core/net/endpoints';
import type {AdviserDetail} from '@/core/records/account';
import {stamp} from '../clock';
import {Refusal} from '../http/refusal';
import {get, post, type Route, type SignedCall} from '../http/routes';
import {salesStaff} from '../seed/news';
import {policyText} from '../seed/policyText';
import type {Profile} from '../world/account';
import {assignFields} from '../world/assignFields';
import {toPdf} from '../world/document';
import {thaiDate} from '../world/papers';

/** Creates a handler that stores an uploaded image and saves its URL in a field of the profile. */
const storeImage =
  (formField: string, field: 'profile_img' | 'file_bookbank') =>
  ({files, world, user}: SignedCall) => {
    // The field name in the form may differ from the one in the profile, as with `img_profile` and
    // `profile_img`.
    const image = files.find((each) => each.field === formField);
    // The optional chaining makes a missing file fail the same test as a file of another type, so
    // both get this message.
    if (!image?.type.startsWith('image/')) throw new Refusal('กรุณาเลือกไฟล์รูปภาพ');
    user.profile[field] = world.files.save(image);
    return {[field]: user.profile[field]};
  };

/**
 * Works as an allow-list: `EDIT_PROFILE` ignores other keys in the request, so values such as
 * `cuscode` or `rank` can't be changed through it. The email is handled separately there.
 */
const editableFields = [
  'name',
  'tel',
  'address',
  'district',
  'city',
  'province',
  'postcode',
  'bank',
  'numbookbank',
  'app_version',
] satisfies readonly (keyof Profile)[];

/** Converts a consent to "yes" or "no". The app may also send a boolean. */
const consent = (answer: unknown) => (answer === true || answer === 'yes' ? 'yes' : 'no');

/**
 * Describes the current adviser and offers the remaining staff as alternatives. `status_send`
 * tells whether the user has already asked for a change.
 */
const adviserOf = ({profile}: SignedCall['user']): AdviserDetail => {
  // Falls back to the first person on the list if the profile names nobody who is on it.
  const staff = salesStaff.find(({mem}) => mem === profile.kuv_sale) ?? salesStaff[0];
  return {
    cuscode: profile.cuscode,
    mem: staff.mem,
    namesale: staff.name,
    telsale: staff.tel,
    line: staff.line_ac,
    data_sale_mem: salesStaff.filter((each) => each !== staff).map(({mem, name}) => ({label: mem, value: name})),
    status_send: Boolean(profile.adviser_asked),
    datesend: profile.adviser_asked ?? '',
  };
};

export const profile: Route[] = [
  get(GET_PROFILE, ({user}) => user.profile),
  post(EDIT_PROFILE, ({body, user}) => {
    // A key that is present with an empty value clears the field, while an absent key leaves it
    // alone.
    Object.assign(
      user.profile,
      Object.fromEntries(editableFields.filter((key) => key in body).map((key) => [key, body[key]])),
    );
    // The email has another name in the profile. Unlike the fields above, an empty value doesn't
    // overwrite the stored one.
    if (body.email) user.profile.user_email = body.email;
    return {};
  }),
  post(UPDATE_PROFILE_IMG, storeImage('img_profile', 'profile_img')),
  post(UPDATE_BOOK_IMG, storeImage('file_bookbank', 'file_bookbank')),
  get(GET_POLICY, () => policyText),
  post(
    UPDATE_POLICY,
    ({body, user}) => {
      // Whatever is neither true nor "yes" is stored as "no", so an unclear answer never counts as
      // consent.
      user.profile.pdpa1 = consent(body.pdpa1);
      user.profile.pdpa2 = consent(body.pdpa2);
      return {};
    },
    {pdpa1: 'คำตอบข้อ 1', pdpa2: 'คำตอบข้อ 2'},
  ),
  get(GET_VERSION, () => ({version: appManifest.version, arr_detail: []})),
  get(CHECK_CARD, ({user}) => ({
    checkCard: Boolean(user.profile.ask_card),
    checkMember: Boolean(user.profile.ask_member),
  })),
  post(UPDATE_CARD, ({body, files, world, user}) => {
    // The endpoint takes two kinds of request. One with `type_agent` answers the membership
    // question and ends here, so it needs no card answers and leaves `ask_card` unchanged.
    if (body.type_agent) {
      Object.assign(user.profile, {type_agent: body.type_agent, ask_member: false});
      return {};
    }
    if (!body.card_ins_type || !body.card_ins_type_life) throw new Refusal('กรุณาตอบคำถามให้ครบ');
    Object.assign(user.profile, Object.fromEntries(files.map((file) => [file.field, world.files.save(file)])));
    const {card_ins_type: card_ins, card_ins_type_life} = body;
    // The answer `card_ins_type` is stored under the shorter name `card_ins`. Clearing `ask_card`
    // makes `CHECK_CARD` report that no card question is open.
    assignFields(user.profile, {card_ins, card_ins_type_life, ask_card: false});
    return {};
  }),
  post(UPDATE_FORM_AGENT, ({body, files, world, user}) => {
    const signature = files.find(({field}) => field === 'signature');
    if (signature) user.profile.signature = world.files.save(signature);
    // Empty or missing values are skipped, so sending just a signature keeps the stored work area.
    for (const key of ['province_cur', 'area_cur'] as const) if (body[key]) user.profile[key] = body[key];
    return {};
  }),
  post(
    GEN_FA_PDF,
    async ({world, user}) => {
      const {name, cuscode, idcard, province_cur = ''} = user.profile;
      const data = await toPdf({
        title: 'ใบสมัครตัวแทน',
        subtitle: `วันที่ ${thaiDate()}`,
        facts: [
          ['ชื่อ-นามสกุล', name],
          ['รหัสนายหน้า', cuscode],
          ['เลขบัตรประชาชน', idcard],
          ['จังหวัดที่ทำงาน', province_cur],
        ],
      });
      return {url: world.files.save({name: `agent_${cuscode}.pdf`, type: 'application/pdf', data})};
    },
    {cuscode: 'รหัสนายหน้า'},
  ),
  get(GET_DETAIL_MEM, ({user}) => adviserOf(user)),
  post(
    CHANGE_MEM,
    ({user}) => {
      // The stored time doubles as the marker of a pending request, so a second request is refused
      // as long as it is set.
      if (user.profile.adviser_asked) throw new Refusal('ยังไม่สามารถเปลี่ยนเจ้าหน้าที่ดูแลใหม่ได้');
      // Must be set before `adviserOf` runs, so that the reply already shows the request as sent.
      user.profile.adviser_asked = stamp();
      return adviserOf(user);
    },
    {new_mem: 'เจ้าหน้าที่ที่ต้องการ'},
  ),
];
