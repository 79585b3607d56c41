/*
 * Shows the policy of a job as a card of filtered rows. The insurance type of the untranslated
 * record picks the row table, while the filter and the rows read the translated one.
 */
import {translateAccidentAnswers} from '@/core/lib/jobs/accidentAnswers';
import {constantDetailFollowIns} from '@/core/lib/jobs/insuranceTypes';
import type {SoldPolicy} from '@/core/records/policy';
import {AccorCard, type AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {cardStyles} from '@/dialogs/cards/frame/cardStyles';
import {DetailRows} from '@/dialogs/cards/frame/DetailRows';
import {hasValue, type RowText, valueText} from '@/dialogs/cards/frame/rowTexts';

/**
 * Only the `type` row gets the prefix: a value of "1" reads "ชั้น 1".
 */
const policyText: RowText = (row, item) => (row.ref === 'type' ? 'ชั้น ' : '') + valueText(row, item);

/** Card with the details and prices of a job's policy. Rows without a value are left out. */
export function AccorInsurance({item, value}: AccorCardProps<SoldPolicy>) {
  // Shared by the filter and the rows, so a row is kept or dropped by the same value it would
  // show.
  const policy = translateAccidentAnswers(item);
  return (
    <AccorCard icon="icons_insurance" title="ข้อมูลประกันภัย" value={value} index={1}>
      <DetailRows
        rows={constantDetailFollowIns(item.type_insure).filter(hasValue(policy))}
        item={policy}
        text={policyText}
        valueStyle={({ref}) => (ref === 'company' || ref === 'type') && cardStyles.value_profile_highlight}
      />
    </AccorCard>
  );
}
