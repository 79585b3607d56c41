import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

/** The number on the seal of a box, which is `box` wide. */
export const SealNumber = ({value, box}: {value: number; box: number}) => (
  <Text
    style={{
      ...fontStyle.Bold40,
      position: 'absolute',
      top: box * 0.425,
      alignSelf: 'center',
      fontSize: box * 0.4,
      lineHeight: box * 0.4,
      color: '#fff',
    }}
  >
    {value}
  </Text>
);
