import {SeparatorComponent} from '@/components/display/LineComponent';
import {normalize} from '@/core/scaling';

/** The line between two sections of a card. */
export const CardDivider = () => <SeparatorComponent width="100%" lineStyle={line} />;

const line = {marginVertical: normalize(10), backgroundColor: '#DDDDDD'};
