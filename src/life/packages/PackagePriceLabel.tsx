import {observer} from 'mobx-react-lite';
import {StyleSheet} from 'react-native';
import {parseBaht} from '@/core/lib/payment/figures';
import {moneyText} from '@/core/lib/text/formats';
import type {LifePackageSet} from '@/core/records/life';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

interface PackagePriceLabelProps {
  item: Pick<LifePackageSet, 'total_premium' | 'total_premium_with_discount'>;
}

/**
 * The minimum price of a package, or a note that the buyer chooses the sum insured. Members see the price in green if
 * they get a discount on the package.
 */
export const PackagePriceLabel = observer(
  ({item: {total_premium, total_premium_with_discount}}: PackagePriceLabelProps) => {
    if (!parseBaht(total_premium)) return <Text style={styles.label}>ระบุทุนประกันเอง</Text>;
    const isReduced = sessionStore.isMember && parseBaht(total_premium_with_discount) > 0;
    return (
      <Text style={styles.label}>
        {'ราคาเบี้ยเริ่มต้น '}
        <Text style={[styles.price, isReduced && styles.reduced]}>{moneyText(total_premium)}</Text>
        {' บาท'}
      </Text>
    );
  },
);

const styles = StyleSheet.create({
  label: {fontSize: size.s16, color: color.black, textAlign: 'right'},
  price: {fontFamily: fontType.bold, color: color.red_main},
  reduced: {color: color.green},
});
