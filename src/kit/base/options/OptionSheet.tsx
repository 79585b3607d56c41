import type {ReactElement, ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {impossibleDateMessage} from '@/core/lib/dates/birthDate';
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
  /**
   * Renders an option. Has to mark the current answer (`isCurrent`), and to display options with a `fontColor` in red,
   * such as the one that adds the typed text.
   */
  renderOption: (option: FieldOption, onPress: () => void, isCurrent: boolean) => ReactElement;
  /** The screen's form values, to mark the current answer and to reject dates that don't exist. */
  answers?: ValueMap;
  /** Called with the picked option and its index in the displayed list, or without an index for a new option. */
  onPick: (...picked: [option: FieldOption, index?: number]) => void;
}

const HEIGHT = normalizeUp(520);

/** A bottom sheet with the options of a field and a search box. */
export function OptionSheet({options, heading, renderOption, answers, onPick}: OptionSheetProps) {
  const {field, labelKey, valueKey, visibleOptions, query, search, newOption, isOpen, close} = options;
  const answer = field.ref && answers?.[field.ref];
  const keys = [labelKey, valueKey] as const;
  const pick = (...picked: Parameters<typeof onPick>) => {
    const [option] = picked;
    const refusal = impossibleDateMessage(field, option[valueKey], answers ?? {});
    if (refusal) return openFlashMessage(refusal);
    close();
    onPick(...picked);
  };
  return (
    <SheetFrame visible={isOpen} onClose={close} onCovered={close} height={HEIGHT}>
      {heading}
      <InputSearchRB value={query} onChangeText={search} />
      <OptionList
        // Remounts the list for another field, and when a search starts or ends, to reset the scroll position.
        key={query ? 'found' : field.ref}
        data={visibleOptions}
        {...(!query && {
          initialIndex: initialOptionIndex(visibleOptions, answer, keys, field),
          getItemLayout: (_, index) => ({index, length: OPTION_HEIGHT, offset: OPTION_HEIGHT * index}),
        })}
        // Keeps the visible options in place when a two-line option is rendered above them.
        maintainVisibleContentPosition={{minIndexForVisible: 0}}
        keyExtractor={(_, index) => String(index)}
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
