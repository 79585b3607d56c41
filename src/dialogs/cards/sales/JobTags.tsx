import {StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {Row} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {type IconName, icon as icons} from '@/core/theme/icons';
import {FitText} from '@/platform/FitText';
import {Text} from '@/platform/Text';

interface TagProps {
  text: string;
  tint: string;
}

export const Tag = ({text, tint}: TagProps) => (
  <View style={[styles.pill, {borderColor: tint}]}>
    <Text style={[styles.tag, {color: tint}]}>{text}</Text>
  </View>
);

export interface JobTagsProps {
  quo_num?: string;
  /** Icon of the job's line of business. */
  icon?: IconName;
  /** Background colour of the job number. */
  tint?: string;
  /** Tags next to the job number, e.g. the week in which the fee is paid. */
  tags: readonly (TagProps | false)[];
}

/** A job's number with its icon and tags. */
export const JobTags = ({quo_num, icon, tint = color.red_main, tags}: JobTagsProps) => (
  <Row justifyContent="flex-start" style={styles.tags}>
    {icon && <ImageComponent source={icons[icon]} style={styles.icon} />}
    <View style={[styles.pill, {borderColor: tint, backgroundColor: tint}]}>
      <FitText style={styles.number}>{quo_num}</FitText>
    </View>
    {tags.map((tag) => tag && <Tag key={tag.text} {...tag} />)}
  </Row>
);

const styles = StyleSheet.create({
  // The gap is narrow, so that a job number and a tag with the week fit on one line.
  tags: {flexWrap: 'wrap', columnGap: normalize(4), rowGap: normalize(6)},
  icon: {width: normalize(25), height: normalize(25)},
  pill: {
    flexShrink: 1,
    paddingHorizontal: normalize(6),
    borderWidth: 1,
    borderRadius: normalize(12),
  },
  number: {...fontStyle.Bold16, color: '#fff'},
  tag: fontStyle.Medium14,
});
