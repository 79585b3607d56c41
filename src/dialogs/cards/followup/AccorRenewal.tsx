/*
 * Shows an expiring policy as a job card inside a row that can be swiped to delete it.
 * `renewalRows` splits the rows into those that stay visible and those that fold away together
 * with the buttons. A reminder goes through `useBusy` and `useRequest`; its success is recorded in
 * local state and reported to the parent. Deleting and showing messages are left to the callbacks.
 */
import {useState} from 'react';
import {Image, StyleSheet} from 'react-native';
import {LabelRow} from '@/components/inputs/LabelRow';
import {Row, Touchable} from '@/components/layout';
import {JobCard} from '@/components/rows/JobCard';
import {SwipeRow} from '@/components/rows/SwipeRow';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import type {FlashMessage} from '@/core/alert/dropDownHolder';
import {isSet} from '@/core/forms/given';
import {withValue} from '@/core/lib/text/displayText';
import {route} from '@/core/navigation/navigate';
import {SEND_SMS_EXP} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {RenewalItem} from '@/core/records/renewal';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {type IconName, icon} from '@/core/theme/icons';
import type {DisplayRow} from '@/core/types/tables';
import {CardDivider} from '@/dialogs/cards/frame/CardDivider';
import {FoldBody} from '@/dialogs/cards/frame/FoldBody';
import {useFold} from '@/dialogs/cards/frame/useFold';
import {Spinner} from '@/platform/Spinner';
import {Text} from '@/platform/Text';
import {renewalRows} from './renewalRows';

interface AccorRenewalProps {
  item: RenewalItem;
  /** `[0]` if the card starts expanded. By default, it starts collapsed. */
  value?: readonly number[];
  /**
   * Gets the whole record. The card doesn't hide itself, so the parent has to take the item off
   * its list.
   */
  onDelete: (item: RenewalItem) => void;
  openFlashMessage: (message: FlashMessage) => void;
  /**
   * Called after a reminder was sent. Has to set the item's `sms_today` to 0, so that the user can't send a second
   * reminder on the same day.
   */
  onRemind?: (item: RenewalItem) => void;
}

/** Whether the price is a text that asks the user to contact the staff. */
const needsPriceCheck = ({amount_inc_prb}: RenewalItem) => String(amount_inc_prb).includes('ติดต่อ');

/**
 * Returns a copy without the two fields, so the shared table of rows stays unchanged for other
 * policies.
 */
const withoutMoneyFormat = ({format: _, unit: __, ...row}: DisplayRow): DisplayRow => row;

interface ActionProps {
  picture: IconName;
  title: string;
  /**
   * Left out by the renewal button, which only navigates and has nothing to wait for.
   */
  isBusy?: boolean;
  onPress: () => void;
}

/**
 * The spinner takes the style of the picture it replaces, so the caption doesn't move while a
 * request is running. Disabling the button blocks further presses during that time.
 */
const Action = ({picture, title, isBusy, onPress}: ActionProps) => (
  <Touchable onPress={onPress} disabled={isBusy} aria-busy={isBusy} style={styles.action}>
    {isBusy ? (
      <Spinner color={color.red_main} style={styles.picture} />
    ) : (
      <Image source={icon[picture]} style={styles.picture} />
    )}
    <Text style={styles.caption}>{title}</Text>
  </Touchable>
);

/**
 * Card of an expiring policy. The user can renew the policy, remove it from the list, and remind the customer once a
 * day.
 */
export function AccorRenewal({item, value = [], onDelete, openFlashMessage, onRemind}: AccorRenewalProps) {
  // Without the default `[]` for `value`, `useFold` would get `undefined` and start expanded, as
  // `AccorCard` does.
  const fold = useFold(value);
  // A missing `sms_today` allows a reminder, while 0, "0" or `false` forbids it. The initial value
  // is read on the first render only, so a later change to the item doesn't reach this state.
  const [canRemind, setCanRemind] = useState(() => isSet(item.sms_today ?? true));
  const request = useRequest();
  const warn = (header: string) => openFlashMessage({type: 'warn', header});

  const reminder = useBusy(async () => {
    // The button stays pressable after the day's reminder, so that the user learns why nothing is
    // sent.
    if (!canRemind) return warn('ส่งได้เพียงวันละ 1 ครั้งเท่านั้น');
    await request(
      () => POST(SEND_SMS_EXP, item),
      () => {
        // Runs only on success; after a failure, `warn` shows the message and the user can try
        // again. The local state blocks a second reminder even if `onRemind` isn't given, and
        // `onRemind` lets the block outlast this card.
        setCanRemind(false);
        onRemind?.(item);
        openFlashMessage({type: 'success', header: 'ส่ง SMS แจ้งต่ออายุเรียบร้อยแล้ว'});
      },
      {showFailure: warn},
    );
  });

  const {always, opened} = renewalRows(item.type_insure);
  // Without a price, the money row loses its format and unit: "ติดต่อเจ้าหน้าที่" is shown as it
  // is, whereas "14500.5" becomes "14,500.50 บาท". The buttons depend on `needsPriceCheck`
  // instead, so an empty price alone doesn't hide them.
  const isPriced = Boolean(item.amount_inc_prb) && !needsPriceCheck(item);
  return (
    <SwipeRow number={item.quo_num} onDelete={() => onDelete(item)}>
      <JobCard
        isSwipeable
        item={item}
        rows={always}
        title={fold.isOpen ? 'ซ่อนรายละเอียด' : 'ดูรายละเอียด'}
        onPress={fold.toggle}
      >
        <FoldBody fold={fold}>
          <CardDivider />
          {opened.map((row) => (
            <LabelRow
              key={row.label}
              item={withValue(row.format === 'money' && !isPriced ? withoutMoneyFormat(row) : row, item)}
            />
          ))}
          {item.status === 'wait' && !needsPriceCheck(item) && (
            <Row style={styles.actions}>
              <Action picture="btn_exp" title="ต่ออายุ" onPress={() => route('DetailExp', {item})} />
              {isSet(item.sms_status) && (
                <Action picture="btn_sms" title="ส่ง sms" isBusy={reminder.isBusy} onPress={reminder.run} />
              )}
            </Row>
          )}
        </FoldBody>
      </JobCard>
    </SwipeRow>
  );
}

const styles = StyleSheet.create({
  actions: {gap: normalize(32), marginTop: normalize(6)},
  action: {alignItems: 'center', minWidth: normalize(72)},
  picture: {width: normalize(28), height: normalize(28)},
  caption: {...fontStyle.Medium16, color: color.gray},
});
