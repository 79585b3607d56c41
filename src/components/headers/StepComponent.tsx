import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';
import {type Step, step1} from '@/constants/life/steps';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {ariaCurrent} from '@/platform/ariaCurrent';
import {Text} from '@/platform/Text';

const CIRCLE = normalize(22);
const LINE = normalize(60);
/** Distance between the centres of neighbouring circles. */
const PITCH = normalize(98);

/** The steps of a sale in the red header. Steps that the user has reached are filled white. */
export const StepComponent = ({step = 1, flow = step1}: {step?: number; flow?: readonly Step[]}) => (
  <View role="list" style={styles.steps}>
    {flow.map(({id, label}, index) => {
      const isReached = id <= step;
      return (
        <Fragment key={id}>
          <View
            role="listitem"
            style={styles.step}
            accessible
            aria-label={`${id} ${label}`}
            {...ariaCurrent(id === step)}
          >
            <View style={[styles.circle, isReached && styles.reached]}>
              <Text style={[styles.number, isReached && styles.numberReached]}>{id}</Text>
            </View>
            <Text style={styles.label}>{label}</Text>
          </View>
          {index < flow.length - 1 && <View style={styles.line} />}
        </Fragment>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  steps: {flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'center'},
  step: {width: PITCH, alignItems: 'center'},
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#fff',
    borderRadius: CIRCLE / 2,
  },
  reached: {backgroundColor: '#fff'},
  number: {fontFamily: fontType.bold, fontSize: size.label, lineHeight: CIRCLE, color: '#fff'},
  numberReached: {color: color.red_main},
  label: {fontFamily: fontType.bold, fontSize: size.s16, color: '#fff'},
  line: {
    width: LINE,
    height: normalize(1.5),
    marginTop: (CIRCLE - normalize(1.5)) / 2,
    marginHorizontal: -LINE / 2,
    backgroundColor: '#fff',
  },
});
