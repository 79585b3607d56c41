/*
 * Shows a heading and one button for each entry of `filter_covid`, grouped as radio buttons for
 * screen readers. The selected type is held by the caller: the component compares it with the
 * `ref` of each entry and passes `onSelect` on to the buttons.
 */
import {StyleSheet} from 'react-native';
import {ButtonIns} from '@/components/buttons/ButtonIns';
import {CardForm, Row} from '@/components/layout';
import {filter_covid} from '@/constants/menus/filters';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {Text} from '@/platform/Text';

interface CoverTypesProps {
  /**
   * Has to equal the `ref` of an entry in `filter_covid`, otherwise no button is active. An entry
   * without a `ref` counts as an empty string, and an entry without an icon name gets no icon.
   */
  selected: string;
  onSelect: (type: string) => void;
}

/** Buttons for selecting COVID or vaccine allergy cover, at the top of a new sale. */
export const CoverTypes = ({selected, onSelect}: CoverTypesProps) => (
  <>
    <CardForm>
      <Text style={styles.title}>ตารางเปรียบเทียบเบี้ยประกันโควิด</Text>
      <Text style={styles.hint}>เบี้ยประกันอาจมีการเปลี่ยนแปลงตามแคมเปญ</Text>
    </CardForm>
    <Row role="radiogroup" aria-label="ประเภทประกัน" style={styles.types}>
      {filter_covid.map(({id, ref = '', title, icon: iconName}) => (
        <ButtonIns
          key={id}
          id={ref}
          title={title}
          icon={iconName && icon[iconName]}
          active={ref === selected}
          onPress={onSelect}
        />
      ))}
    </Row>
  </>
);

const styles = StyleSheet.create({
  title: {fontFamily: fontType.bold, fontSize: size.s20, color: color.red_main, textAlign: 'center'},
  hint: {fontSize: size.s16, color: color.gray, textAlign: 'center'},
  types: {gap: normalize(24)},
});
