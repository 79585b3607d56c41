/*
 * Two dialogs that a parent opens through a ref and that report a choice through a callback prop.
 * Both take their open state from `useDialog` and pass it to `DialogFrame`, while the selection is
 * kept in a separate state of the component. The first dialog hands back the arguments it was
 * opened with, and the second hands back the chosen chip.
 */
import {type Ref, useImperativeHandle, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {Easing, FadeIn, FadeOut, SlideInUp, SlideOutDown} from 'react-native-reanimated';
import {ImageComponent} from '@/components/display/ImageComponent';
import {HeadLine} from '@/components/headers/HeadLine';
import {Touchable} from '@/components/layout';
import {RenderFilterNonmotorDrawer} from '@/components/rows/RenderFilterNonmotor';
import {filter_nonmotor, withActiveChip} from '@/constants/menus/filters';
import {normalize, width} from '@/core/scaling';
import type {FilterChip} from '@/core/types/tables';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {LifeTypeCarousel, PinkHint} from '@/dialogs/modals/life/LifeTypeCarousel';
import {FadingScroll} from '@/kit/base/FadingScroll';
import {filter_life_main} from './tables';

/**
 * The arguments travel from `openModal` through `dialog.values` to `route`, so a change to this
 * tuple changes the signatures of both.
 */
type Opened = [index: number, type: string];

export interface ModalLifeCompanyFilterHandle extends ModalHandle<Opened> {
  closeModal(): void;
}

interface ModalLifeCompanyFilterProps {
  ref?: Ref<ModalLifeCompanyFilterHandle>;
  /**
   * The logo URL is also the React key of an insurer's button, so it must be unique within the
   * list.
   */
  company: readonly {company_logo: string}[];
  /** Called with the arguments of `openModal` when an insurer is selected. */
  route: (...opened: Partial<Opened>) => void;
}

const easing = Easing.inOut(Easing.ease);

/** A dialog for selecting a type of life insurance and then an insurer. */
export function ModalLifeCompanyFilter({ref, company, route}: ModalLifeCompanyFilterProps) {
  const dialog = useDialog<Opened>('ModalLifeCompanyFilter');
  // -1 means that no type is selected yet. The slice below is then `slice(0, 0)`, and the hint
  // about swiping is shown in place of the insurers.
  const [selectedIndex, setSelectedIndex] = useState(-1);
  useImperativeHandle(ref, () => ({openModal: dialog.open, closeModal: dialog.close}));
  // The index of the type determines how many companies are shown, counted from the start of the
  // list: index 0 shows one and index 2 shows three. If `company` is shorter than that, all of it
  // is shown.
  const shown = company.slice(0, selectedIndex + 1);
  return (
    <DialogFrame dialog={dialog}>
      <DialogCard style={{minHeight: 0}}>
        <LifeTypeCarousel
          types={filter_life_main}
          selectedIndex={selectedIndex}
          onSelect={setSelectedIndex}
          onClose={dialog.close}
        />
        {shown.length > 0 ? (
          <View style={look.insurers}>
            <Animated.View entering={FadeIn.duration(500).easing(easing)} exiting={FadeOut.duration(200)}>
              <HeadLine title="เลือกบริษัทประกันชีวิต" />
            </Animated.View>
            <Animated.View
              entering={SlideInUp.duration(500).easing(easing)}
              exiting={SlideOutDown.duration(200)}
              style={look.logos}
            >
              {shown.map(({company_logo}, index) => (
                <Touchable
                  key={company_logo}
                  aria-label={`บริษัทที่ ${index + 1}`}
                  onPress={() => route(...dialog.values)}
                  style={look.cell}
                >
                  <ImageComponent source={{uri: company_logo}} style={look.logo} />
                </Touchable>
              ))}
            </Animated.View>
            <PinkHint start="กรุณา" text=" เลือกบริษัทประกัน" />
          </View>
        ) : (
          <PinkHint start="เลื่อน" text=" ซ้าย - ขวา เพื่อดูประเภทอื่นๆ" />
        )}
      </DialogCard>
    </DialogFrame>
  );
}

interface FilterModalProps {
  ref?: Ref<ModalHandle>;
  fnCallback: (chip: FilterChip) => void;
}

/** A drawer for filtering by line of business. */
export function FilterModal({ref, fnCallback}: FilterModalProps) {
  const dialog = useDialog('FilterModal');
  // The list as it stands in the constants is only the initial state, because `openModal` marks a
  // chip before it opens the drawer.
  const [chips, setChips] = useState<readonly FilterChip[]>(filter_nonmotor);
  // Marks one chip and returns the new list as well as storing it. `chips` keeps its old value
  // until the next render, so `onPress` has to look for the active chip in the returned list. Each
  // call starts from `filter_nonmotor` and not from `chips`, so an earlier choice isn't carried
  // over.
  const mark = (chosen: number) => {
    const marked = withActiveChip(filter_nonmotor, ({id}) => id === chosen);
    setChips(marked);
    return marked;
  };
  useImperativeHandle(ref, () => ({
    openModal() {
      // The first chip is the one for "all", and the list must not be empty. This reset doesn't
      // call `fnCallback`, so a parent that keeps the last choice isn't told of it.
      mark(filter_nonmotor[0].id);
      dialog.open();
    },
  }));
  return (
    <DialogFrame dialog={dialog}>
      <View style={[styles.content_filter, look.drawer]}>
        <HeadLine title="ประเภทประกัน" viewStyle={look.title} />
        <FadingScroll contentContainerStyle={look.chips}>
          {chips.map((item) => (
            <RenderFilterNonmotorDrawer
              key={item.id}
              item={item}
              onPress={(id) => fnCallback(mark(id).find(({active}) => active) as FilterChip)}
            />
          ))}
        </FadingScroll>
      </View>
    </DialogFrame>
  );
}

/**
 * A `cell` is a quarter of the row wide, so a fifth logo wraps to a second line.
 */
const look = StyleSheet.create({
  insurers: {alignSelf: 'stretch', marginTop: normalize(16), overflow: 'hidden'},
  logos: {flexDirection: 'row', flexWrap: 'wrap', marginTop: normalize(10)},
  cell: {width: '25%', alignItems: 'center'},
  logo: {width: normalize(60), height: normalize(60), borderRadius: normalize(7)},
  drawer: {width: width * 0.8},
  title: {marginBottom: 10},
  chips: {flexDirection: 'row', flexWrap: 'wrap'},
});
