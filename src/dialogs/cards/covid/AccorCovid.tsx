/*
 * Builds four folding cards on one pattern: a table of rows from the constants picks the fields of
 * the record, `DetailRows` draws them, and `AccorCard` adds the header and the folding. `value` is
 * handed on unchanged, so the caller decides whether a card starts expanded.
 */
import {acc_address_covid, acc_cover_covid, acc_head_covid, acc_insurance_covid} from '@/constants/nonmotor/covidCards';
import type {CovidHolder, CovidPlan, CovidPolicy} from '@/core/records/covid';
import type {Address} from '@/core/records/policy';
import {AccorCard, type AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {DetailRows, ownStyle} from '@/dialogs/cards/frame/DetailRows';
import {textWithUnit} from '@/dialogs/cards/frame/rowTexts';

// Cards with the details of a sold COVID policy. The card about its sale is `AccorOtherCovid`.

export const AccorCusCovid = ({item, value}: AccorCardProps<CovidHolder>) => (
  <AccorCard icon="profile_covid" title="ข้อมูลลูกค้า" value={value}>
    <DetailRows rows={acc_head_covid} item={item} valueStyle={ownStyle} isTop />
  </AccorCard>
);

/**
 * `index={1}` only marks a card that isn't the first in its stack, which gives it a margin at the
 * top. The cards below pass the same 1, whatever their position.
 */
export const AccorAddressCovid = ({item, value}: AccorCardProps<Address>) => (
  <AccorCard icon="add_covid" title="ข้อมูลที่อยู่" value={value} index={1}>
    <DetailRows rows={acc_address_covid} item={item} valueStyle={ownStyle} isTop />
  </AccorCard>
);

export const AccorInsCovid = ({item, value}: AccorCardProps<CovidPolicy>) => (
  <AccorCard icon="ins_covid" title="ข้อมูลประกัน" value={value} index={1}>
    <DetailRows rows={acc_insurance_covid} item={item} valueStyle={ownStyle} isTop />
  </AccorCard>
);

/**
 * Unlike the other cards here, this one passes `text`, so that its values are written by
 * `textWithUnit`.
 */
export const AccorCoverCovid = ({item, value}: AccorCardProps<Partial<CovidPlan>>) => (
  <AccorCard icon="cover_covid" title="ข้อมูลความคุ้มครอง" value={value} index={1}>
    <DetailRows rows={acc_cover_covid} item={item} text={textWithUnit} valueStyle={ownStyle} isTop />
  </AccorCard>
);
