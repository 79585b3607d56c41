import {StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {Row} from '@/components/layout';
import {IconTypeIns} from '@/core/lib/jobs/insuranceTypes';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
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

interface JobTagsProps {
  job: {quo_num?: string; type_insure?: string};
  /** What stands out about it. */
  tags: readonly (TagProps | false)[];
}

/** A job by its line of insurance and its number. */
export const JobTags = ({job: {quo_num, type_insure}, tags}: JobTagsProps) => (
  <Row justifyContent="flex-start" style={styles.tags}>
    <ImageComponent source={icon[IconTypeIns(type_insure)]} style={styles.icon} />
    <View style={[styles.pill, styles.number]}>
      <FitText style={styles.numberText}>{quo_num}</FitText>
    </View>
    {tags.map((tag) => tag && <Tag key={tag.text} {...tag} />)}
  </Row>
);

const styles = StyleSheet.create({
  tags: {flexWrap: 'wrap', gap: normalize(6)},
  icon: {width: normalize(25), height: normalize(25)},
  pill: {
    flexShrink: 1,
    paddingHorizontal: normalize(8),
    borderWidth: 1,
    borderRadius: normalize(12),
  },
  number: {borderColor: color.red_main, backgroundColor: color.red_main},
  numberText: {...fontStyle.Bold16, color: '#fff'},
  tag: fontStyle.Medium14,
});
