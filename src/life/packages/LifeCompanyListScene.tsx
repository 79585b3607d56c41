/*
 * Offers three ways to life packages: the best sellers, a package type, or an insurer. The type
 * tiles come from constants and work at once, while the insurers come from a request whose state
 * picks between logos, placeholders and a retry notice. Whichever way is taken, the next screen
 * gets the same `typedCustomer`, so the customer's data can follow the user through the flow. The
 * last entry on the page opens nothing yet.
 */
import {Image, ScrollView, StyleSheet, View} from 'react-native';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, ContentScrollView, PADDING, Row, Touchable} from '@/components/layout';
import {LoadFailed} from '@/components/lists/LoadFailed';
import {screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {filter_life_main_clean} from '@/constants/menus/filters';
import {animationSlide} from '@/core/lib/animationSlide';
import {route} from '@/core/navigation/navigate';
import {GET_COMPANIES_LIFE} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {height, normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle, fontType, size} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {useTypedCustomer} from '@/forms/fields/useTypedCustomer';
import {Text} from '@/platform/Text';
import {ComingSoon} from './ComingSoon';
import {InsurerLogos} from './InsurerLogos';
import {BEST_SELLER, type PackageType, RECOMMENDED_TYPE} from './packageTypes';
import {Tag} from './Tag';

/**
 * The label and the icon come from the package type itself; the screen adds the badge and the
 * press.
 */
interface TypeTileProps extends PackageType {
  isRecommended: boolean;
  onPress: () => void;
}

/**
 * `icon` is renamed because the imported icon table has the same name and is looked up with it. A
 * type without an icon shows only its label.
 */
const TypeTile = ({label, icon: name, isRecommended, onPress}: TypeTileProps) => (
  <Touchable onPress={onPress} style={styles.tile}>
    {name && <Image source={icon[name]} style={styles.icon} resizeMode="contain" />}
    <Text style={styles.label}>{label}</Text>
    {isRecommended && <Tag text="แนะนำ" style={styles.recommended} />}
  </Touchable>
);

/**
 * The nested text inherits the caption's size and alignment and overrides just the font and
 * colour. No space is added between the two parts, so one of the strings has to contain it.
 */
const Caption = ({text, highlighted}: {text: string; highlighted: string}) => (
  <Text style={styles.caption}>
    {text}
    <Text style={styles.highlighted}>{highlighted}</Text>
  </Text>
);

/** The screen on which the user chooses a type of life packages, or an insurer. */
const LifeCompanyListScene = () => {
  const typedCustomer = useTypedCustomer();
  const {
    result = [],
    load,
    isLoading,
    hasFailed,
    message,
  } = useLoad(() => GET(GET_COMPANIES_LIFE), {onLoaded: animationSlide});
  // A retry counts as loading even if the earlier failure is still set, so the placeholders return
  // instead of the failure notice. Once loaded, an undefined result becomes an empty list through
  // the default above, which ends the placeholders too. The badges also wait for this flag.
  const isLoaded = !isLoading && !hasFailed;
  return (
    <ContentScrollView contentContainerStyle={styles.page}>
      <Caption text="เปรียบเทียบชุดแพ็คเกจสำเร็จตาม " highlighted="ประเภท" />
      <CardForm padding={0}>
        <Row>
          <TypeTile
            {...BEST_SELLER}
            isRecommended={isLoaded}
            onPress={() =>
              route('LifeBestSellerScene', {flow: 'LIFE', type: 'ขายดี', header: 'รายการแพ็คเกจขายดี', typedCustomer})
            }
          />
          <View style={styles.divider} />
          <ScrollView horizontal showsHorizontalScrollIndicator={false}>
            {filter_life_main_clean.map(({id, label = '', value = '', icon: name}) => (
              <TypeTile
                key={id}
                label={label}
                icon={name}
                isRecommended={isLoaded && value === RECOMMENDED_TYPE}
                onPress={() =>
                  route('LifePackageRankScene', {flow: 'LIFE', type: value, header: 'รายการแพ็คเกจสำเร็จ', typedCustomer})
                }
              />
            ))}
          </ScrollView>
        </Row>
      </CardForm>
      <CardForm viewStyle={styles.insurers}>
        <HeadLine title="บริษัทประกันชีวิต" />
        {hasFailed && !isLoading ? (
          <LoadFailed hint={message} onRetry={load} />
        ) : (
          <InsurerLogos
            insurers={isLoaded ? result : undefined}
            onPress={(item) => route('LifePackageCompanyScene', {item, header: 'เลือกแบบประกัน', typedCustomer})}
          />
        )}
        <Caption text="ชุดแพ็กเกจสำเร็จแนะนำตาม" highlighted=" บริษัท" />
      </CardForm>
      <ComingSoon title="เลือกเอง" />
    </ContentScrollView>
  );
};

export default screenWrapper()(LifeCompanyListScene);

/**
 * The badge is positioned absolutely at the top of a tile, so the tile's larger top padding, 20
 * against 12 below, leaves it room. The insurers' card is limited to half of `height`, which makes
 * the logos scroll inside it rather than stretch the page.
 */
const styles = StyleSheet.create({
  page: {gap: normalize(12)},
  caption: {...fontStyle.Medium18, color: color.gray, textAlign: 'center'},
  highlighted: {fontFamily: fontType.bold, color: color.red_main},
  tile: {
    minWidth: normalize(70),
    alignItems: 'center',
    gap: normalize(4),
    paddingHorizontal: normalize(8),
    paddingTop: normalize(20),
    paddingBottom: normalize(12),
  },
  icon: {width: normalize(46), height: normalize(46)},
  label: {fontFamily: fontType.medium, fontSize: size.s16, color: color.gray_input, textAlign: 'center'},
  recommended: {position: 'absolute', top: normalize(4), right: normalize(8)},
  divider: {width: 1, alignSelf: 'stretch', marginVertical: normalize(14), backgroundColor: color.place},
  insurers: {maxHeight: height / 2, gap: PADDING},
});
