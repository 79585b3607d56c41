import {useRef} from 'react';
import {StyleSheet} from 'react-native';
import {Touchable} from '@/components/layout';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {type Occupation, RBJobsInfo, type RBJobsInfoHandle} from './RBJobsInfo';

/** A link that opens a list of occupations. */
export function ButtonViewJobs({data}: {data: readonly Occupation[]}) {
  const sheet = useRef<RBJobsInfoHandle>(null);
  return (
    <>
      <Touchable role="link" style={styles.link} onPress={() => sheet.current?.open(data)}>
        <Text style={styles.text}>กดดูอาชีพ</Text>
      </Touchable>
      <RBJobsInfo ref={sheet} />
    </>
  );
}

const styles = StyleSheet.create({
  link: {alignSelf: 'flex-end'},
  text: {
    fontFamily: fontType.medium,
    fontSize: size.s17,
    color: color.primary,
    textDecorationLine: 'underline',
  },
});
