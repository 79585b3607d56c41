/*
 * Shows what a user searched for, as two cards with the same title, frame and row list. They
 * differ in where their data comes from: one looks up the rows of a flow in its "Compare" variant,
 * the other uses a fixed table and passes the record through `withAnswersInWords` first, so its
 * rows read the converted answers.
 */
import {acc_pa} from '@/constants/nonmotor/searchSummary';
import {withAnswersInWords} from '@/core/lib/jobs/accidentAnswers';
import {IconTypeIns} from '@/core/lib/jobs/insuranceTypes';
import {getNonForm} from '@/core/lib/jobs/nonMotorRows';
import {AccorCard, type AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {DetailRows, ownStyle} from '@/dialogs/cards/frame/DetailRows';
import {textWithUnit} from '@/dialogs/cards/frame/rowTexts';

const TITLE = 'ข้อมูลความคุ้มครอง';

/** Card with the search criteria of a non-motor price comparison. */
export const AccorHome = ({item, flow = '', value}: AccorCardProps & {flow?: string}) => (
  <AccorCard icon={IconTypeIns(item.iconType, flow)} title={TITLE} value={value} index={1}>
    <DetailRows rows={getNonForm(flow, 'Compare')} item={item} text={textWithUnit} valueStyle={ownStyle} />
  </AccorCard>
);

/** Card with the search criteria for personal accident insurance. */
export const AccorPA = ({item, value}: AccorCardProps) => (
  <AccorCard icon="pa_acc" title={TITLE} value={value} index={1}>
    <DetailRows rows={acc_pa} item={withAnswersInWords(item)} text={textWithUnit} valueStyle={ownStyle} />
  </AccorCard>
);
