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
import type {OpenRecord} from '@/core/types/records';
import type {RowsOf} from '@/core/types/tables';
import {Text} from '@/platform/Text';
import {GRIP_ROOM} from './SwipeActions';

interface JobCardProps<Job> {
  item: Job;
  /** What the card tells of the job. */
  rows: RowsOf<Job>;
  /** By default that of the line of insurance. */
  picture?: IconName;
  index?: number;
  /** The label of its button. */
  title?: string;
  Button?: typeof ButtonView | typeof ButtonFollow;
  /** Without it there is no button. */
  onPress?: () => void;
  /** The card slides to the left: at its right there is room for the grip. */
  slides?: boolean;
  /** Stands below the rows. */
  children?: ReactNode;
}

/** A job in a list: its line of insurance, its number, what it is about and what can be done with it. */
export const JobCard = <Job extends OpenRecord>(props: JobCardProps<Job>) => {
  const {item, rows, picture, index, title = 'ดูข้อมูล', Button = ButtonView, onPress, slides, children} = props;
  return (
    <CardForm index={index} viewStyle={slides && besideGrip}>
      <Row justifyContent="space-between">
        <View style={styles.head}>
          <Row justifyContent="flex-start" style={styles.number}>
            <ImageComponent source={icon[picture ?? IconTypeIns(item.type_insure)]} style={styles.icon} />
            <View style={styles.texts}>
              <Text style={styles.caption}>เลขที่ใบเสนอราคา</Text>
              <Text style={styles.quotation}>{item.quo_num}</Text>
            </View>
          </Row>
          <LineComponent width="30%" />
        </View>
        {onPress && <Button title={title} width="35%" btnStyle={styles.button} onPress={() => onPress()} />}
      </Row>
      <View style={styles.body}>
        <LabelRows rows={rows} item={item} />
      </View>
      {children}
    </CardForm>
  );
};

/** No part of the style sheet: in a browser the card's own padding, which isn't either, would lie over it. */
const besideGrip = {paddingRight: GRIP_ROOM};

const styles = StyleSheet.create({
  body: {marginTop: normalize(10)},
  // Room for the longest label on one line.
  button: {paddingHorizontal: normalize(2)},
  head: {flex: 1},
  number: {gap: normalize(6)},
  texts: {flexShrink: 1},
  icon: {width: normalize(40), height: normalize(40)},
  caption: {fontSize: size.s16},
  quotation: {fontFamily: fontType.bold, fontSize: size.s26, color: color.red_main},
});
