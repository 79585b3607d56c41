import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {type ButtonFollow, ButtonView} from '@/components/buttons/ButtonView';
import {ImageComponent} from '@/components/display/ImageComponent';
import {LineComponent} from '@/components/display/LineComponent';
import {LabelRows} from '@/components/inputs/LabelRow';
import {CardForm, Row} from '@/components/layout';
import {IconTypeIns} from '@/core/lib/jobs/insuranceTypes';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {type IconName, icon} from '@/core/theme/icons';
import type {RowsOf} from '@/core/types/tables';
import {Text} from '@/platform/Text';
import {GRIP_ROOM} from './SwipeActions';

interface JobCardProps<Job> {
  item: Job;
  /** The details that the card shows. */
  rows: RowsOf<Job>;
  /** Defaults to the icon of the line of business. */
  picture?: IconName;
  index?: number;
  /** Label of the button. */
  title?: string;
  Button?: typeof ButtonView | typeof ButtonFollow;
  /** Called when the button is pressed. Without it, there is no button. */
  onPress?: () => void;
  /**
   * Whether the card is the content of a `SwipeRow`. It then has extra padding on the right, for the handle of the row.
   */
  isSwipeable?: boolean;
  /** Rendered below the rows. */
  children?: ReactNode;
}

/** A list card with the number and details of a record, such as a job or price check. `onPress` adds a button. */
export const JobCard = <Job extends {quo_num?: string; type_insure?: string | null}>(props: JobCardProps<Job>) => {
  const {item, rows, picture, index, title = 'ดูข้อมูล', Button = ButtonView, onPress, isSwipeable, children} = props;
  return (
    <CardForm index={index} viewStyle={isSwipeable && besideGrip}>
      <Row justifyContent="space-between">
        <Row justifyContent="flex-start" style={styles.number}>
          <ImageComponent source={icon[picture ?? IconTypeIns(item.type_insure)]} style={styles.icon} />
          <View style={styles.texts}>
            <Text style={styles.caption}>เลขที่ใบเสนอราคา</Text>
            <Text style={styles.quotation}>{item.quo_num}</Text>
          </View>
        </Row>
        {onPress && <Button title={title} width="35%" btnStyle={styles.button} onPress={() => onPress()} />}
      </Row>
      <LineComponent width="30%" />
      <View style={styles.body}>
        <LabelRows rows={rows} item={item} />
      </View>
      {children}
    </CardForm>
  );
};

/**
 * Padding for the handle of a `SwipeRow`. An inline style, as the card's own inline padding would override a style
 * sheet in browsers.
 */
const besideGrip = {paddingRight: GRIP_ROOM};

const styles = StyleSheet.create({
  body: {marginTop: normalize(10)},
  // With this padding, even the longest button label fits on one line.
  button: {paddingHorizontal: normalize(2)},
  number: {flex: 1, gap: normalize(6)},
  texts: {flexShrink: 1},
  icon: {width: normalize(40), height: normalize(40)},
  caption: {fontSize: size.s16},
  quotation: {fontFamily: fontType.bold, fontSize: size.s26, color: color.red_main},
});
