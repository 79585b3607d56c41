/*
 * Lists suggested life packages in two tabs and leads on to a package or to the company list. Two
 * loads belong to the screen, and the tab picks which of them the list shows. A pressed package
 * goes to the sum dialog, which decides what opens next, while the link below the list skips that
 * dialog. Both ways on receive the same typedCustomer.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {ButtonLifeChangeType} from '@/components/buttons/ButtonLifeChangeType';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, ContentPinkLight, ContentScrollView, Touchable} from '@/components/layout';
import {screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {animationSlide} from '@/core/lib/animationSlide';
import {route} from '@/core/navigation/navigate';
import {GET_BEST_SELLER_LIFE, GET_PACKAGES_SET_LIFE} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {useTypedCustomer} from '@/forms/fields/useTypedCustomer';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {RECOMMENDED_TYPE} from '../packages/packageTypes';
import {SuggestionList} from './SuggestionList';
import {useSumInsuredDialog} from './useSumInsuredDialog';

/** The screen with suggested packages, in two tabs: best sellers and recommended ones. */
const LifeSuggestScene = () => {
  const typedCustomer = useTypedCustomer();
  const bestSellers = useLoad(() => GET(GET_BEST_SELLER_LIFE));
  // Kept apart from the best sellers, so each tab has its own result, error state and retry, and a
  // failure in one leaves the other usable.
  const recommended = useLoad(() => POST(GET_PACKAGES_SET_LIFE, {set_type: RECOMMENDED_TYPE}));
  // The tab is also the key of SuggestionList: a change mounts a new list, so the scroll position
  // of one tab does not carry over to the other.
  const [tab, setTab] = useState<1 | 2>(1);
  const sumDialog = useSumInsuredDialog(typedCustomer);

  const switchTab = (selected: 1 | 2) => {
    animationSlide();
    setTab(selected);
  };
  const openAllPackages = () => route('LifeCompanyListScene', {flow: 'LIFE', header: 'เลือกแบบประกัน', typedCustomer});

  // The dialog is rendered beside the scroll view rather than inside it, so it is not part of the
  // scrolling content.
  return (
    <>
      <ContentScrollView>
        <CardForm viewStyle={styles.card}>
          <HeadLine title="แพ็กเกจขายดี" />
          <SuggestionList key={tab} packages={tab === 1 ? bestSellers : recommended} onSelect={sumDialog.open} />
          <ButtonLifeChangeType suggestPage active={tab} onPress={switchTab} />
          <ContentPinkLight>
            <Text style={styles.note}>
              สามารถ<Text style={styles.noteRed}> กดเลือกเอง </Text>เพื่อเลือกแพ็กเกจอื่นๆ
            </Text>
          </ContentPinkLight>
          <Touchable role="link" onPress={openAllPackages} style={styles.link}>
            <Text style={styles.linkText}>เลือกเอง</Text>
            <Glyph set="Entypo" name="chevron-right" size={normalize(18)} color={color.red_main} />
          </Touchable>
        </CardForm>
      </ContentScrollView>
      {sumDialog.dialog}
    </>
  );
};

export default screenWrapper()(LifeSuggestScene);

const styles = StyleSheet.create({
  card: {gap: normalize(12)},
  note: {...fontStyle.Medium18, color: color.gray_input, textAlign: 'center'},
  noteRed: {color: color.red_main},
  link: {flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: normalize(2)},
  linkText: {...fontStyle.Bold20, color: color.red_main},
});
