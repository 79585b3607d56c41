import type {ReactElement, ReactNode} from 'react';
import {FlatList, View} from 'react-native';
import {convertStrToFormat} from '@/core/lib/formats';
import {normalize} from '@/core/scaling';
import type {FieldOption} from '@/core/types/form';
import {Text} from '@/platform/Text';
import {SheetFrame} from '../SheetFrame';
import {InputSearchRB} from './InputSearchRB';
import type {useOptions} from './useOptions';

interface OptionSheetProps {
  options: ReturnType<typeof useOptions>;
  heading: ReactNode;
  /** Draws an option, or the offer of a new one. An option with a `fontColor` is red. */
  renderOption: (option: FieldOption, onPress: () => void) => ReactElement;
  /** Gets the option and its position among those shown; a new option has none. */
  onPick: (...picked: [option: FieldOption, position?: number]) => void;
}

const HEIGHT = 520;

/** Lists the options of a field, with a search among them. */
export function OptionSheet({options, heading, renderOption, onPick}: OptionSheetProps) {
  const {field, labelKey, shown, query, search, newOption, isOpen, close} = options;
  const pick = (...picked: Parameters<typeof onPick>) => {
    close();
    onPick(...picked);
  };
  return (
    <SheetFrame visible={isOpen} onClose={close} height={HEIGHT}>
      {heading}
      <InputSearchRB value={query} onChangeText={search} />
      <FlatList
        data={shown}
        keyExtractor={(_, position) => String(position)}
        renderItem={({item, index}) => renderOption(item, () => pick(item, index))}
        ListHeaderComponent={
          newOption &&
          renderOption({[labelKey]: `เพิ่ม ${convertStrToFormat(query, field.format)}`, fontColor: true}, () =>
            pick(newOption),
          )
        }
        ListEmptyComponent={
          newOption ? null : (
            <Text style={{padding: normalize(24), textAlign: 'center', fontSize: normalize(18), color: '#767676'}}>
              ไม่พบรายการที่ค้นหา
            </Text>
          )
        }
        ListFooterComponent={<View style={{height: 20}} />}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        style={{flex: 1}}
      />
    </SheetFrame>
  );
}
