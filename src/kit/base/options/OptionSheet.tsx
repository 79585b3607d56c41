import type {ReactElement, ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {findInvalidDateMessage} from '@/core/lib/dates/birthDate';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import type {FieldOption, ValueMap} from '@/core/types/form';
import {Text} from '@/platform/Text';
import {normalizeUp} from '../normalizeUp';
import {SheetFrame} from '../SheetFrame';
import {InputSearchRB} from './InputSearchRB';
import {initialOptionIndex} from './initialOptionIndex';
import {isCurrentAnswer} from './isCurrentAnswer';
import {OptionList} from './OptionList';
import {OPTION_HEIGHT} from './optionRow';
import type {useOptionSearch} from './useOptionSearch';

interface OptionSheetProps {
  options: ReturnType<typeof useOptionSearch>;
  heading: ReactNode;
  /** Draws an option, or the offer of a new one. An option with a `fontColor` is red, the present answer has a mark. */
  renderOption: (option: FieldOption, onPress: () => void, isPresent: boolean) => ReactElement;
  /** The screen's answers. The one under the field's `ref` is marked. */
  answers?: ValueMap;
  /** Gets the option and its position among those shown; a new option has none. */
  onPick: (...picked: [option: FieldOption, position?: number]) => void;
}

const HEIGHT = normalizeUp(520);

/** Lists the options of a field, with a search among them. */
export function OptionSheet({options, heading, renderOption, answers, onPick}: OptionSheetProps) {
  const {field, labelKey, valueKey, shown, query, search, newOption, isOpen, close} = options;
  const answer = field.ref && answers?.[field.ref];
  const keys = [labelKey, valueKey] as const;
  const pick = (...picked: Parameters<typeof onPick>) => {
    const refusal = findInvalidDateMessage(field, picked[0][valueKey], answers ?? {});
    if (refusal) return openFlashMessage(refusal);
    close();
    onPick(...picked);
  };
  return (
    <SheetFrame visible={isOpen} onClose={close} onCovered={close} height={HEIGHT}>
      {heading}
      <InputSearchRB value={query} onChangeText={search} />
      <OptionList
        // What is found stands at the top.
        key={query ? 'found' : field.ref}
        data={shown}
        {...(!query && {
          initialIndex: initialOptionIndex(shown, answer, keys, field),
          getItemLayout: (_, index) => ({index, length: OPTION_HEIGHT, offset: OPTION_HEIGHT * index}),
        })}
        // A row of two lines that is drawn above moves nothing in sight.
        maintainVisibleContentPosition={{minIndexForVisible: 0}}
        keyExtractor={(_, position) => String(position)}
        renderItem={({item, index}) => renderOption(item, () => pick(item, index), isCurrentAnswer(item, answer, keys))}
        ListHeaderComponent={
          newOption &&
          renderOption(
            {[labelKey]: `เพิ่ม ${convertStrToFormat(query, field.format)}`, fontColor: true},
            () => pick(newOption),
            false,
          )
        }
        ListEmptyComponent={newOption ? undefined : <Text style={styles.nothing}>ไม่พบรายการที่ค้นหา</Text>}
        bounces={false}
        showsVerticalScrollIndicator
        style={{flex: 1}}
        contentContainerStyle={styles.options}
      />
    </SheetFrame>
  );
}

const styles = StyleSheet.create({
  options: {paddingBottom: 20},
  nothing: {padding: normalize(24), fontSize: normalize(18), color: color.gray, textAlign: 'center'},
});
