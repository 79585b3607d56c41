/*
 * Loads the packages of the insurer passed in the route and narrows the list down by search text
 * or by type. The two don't apply together: using one resets the other, so the rows come either
 * from the search hook or from the type filter.
 */
import {useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import {InputSearch} from '@/components/inputs/InputSearch';
import {Touchable} from '@/components/layout';
import {useSearchedRows} from '@/components/lists/useSearchedRows';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {getParams} from '@/core/navigation/navigate';
import {GET_PACKAGES_SET_LIFE} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {ModalLifeTypeFilter, type ModalLifeTypeFilterHandle} from '@/dialogs/modals/life/ModalLifeTypeFilter';
import {Glyph} from '@/platform/Glyph';
import {PackageList} from './PackageList';

/**
 * The row field that the search looks at. Defined outside the component, so the hook gets the same
 * object on each render.
 */
const NAME = {codes: ['set_package_name' as const], names: []};

/** The screen with an insurer's life packages, which can be either searched by name or filtered by type. */
const LifePackageCompanyScene = (props: ScreenProps) => {
  const {item} = getParams<'LifePackageCompanyScene'>(props);
  const packages = useLoad(() => POST(GET_PACKAGES_SET_LIFE, {company: item.company}));
  const {result = [], load} = packages;
  const {foundRows, searchBarKey, searchBarProps, clear} = useSearchedRows(result, load, NAME);
  const [type, setType] = useState<string>();
  // The filter dialog is opened through its handle, so its visibility isn't kept in this screen's
  // state.
  const filter = useRef<ModalLifeTypeFilterHandle>(null);

  const search = (text: string) => {
    // Without this reset a chosen type would keep winning in `rows` below, and the typed text
    // would have no visible effect.
    setType(undefined);
    searchBarProps.onChangeText(text);
  };
  const changeType = (chosen?: string) => {
    // The type filter runs on the full `result`, so a text left in the search bar would suggest a
    // restriction that isn't applied. Choosing `undefined` removes the type and falls back to
    // `foundRows`.
    clear();
    setType(chosen);
  };
  return (
    <>
      <PackageList
        packages={packages}
        rows={type ? result.filter(({set_type}) => set_type === type) : foundRows}
        clearsErrorOnTyping
      >
        <InputSearch
          key={searchBarKey}
          placeholder="ค้นหาตามชื่อแพ็กเกจ"
          onChangeText={search}
          onSubmitEditing={search}
          onClearSearch={searchBarProps.onClearSearch}
          right={
            <Touchable aria-label="เลือกประเภท" onPress={() => filter.current?.open()} style={styles.filter}>
              <Glyph set="Ionicons" name="list" size={normalize(26)} color="#fff" />
            </Touchable>
          }
        />
      </PackageList>
      <ModalLifeTypeFilter ref={filter} type={type} onChangeType={changeType} />
    </>
  );
};

export default screenWrapper()(LifePackageCompanyScene);

const styles = StyleSheet.create({
  filter: {
    width: normalize(44),
    height: normalize(44),
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 0,
    borderWidth: 1,
    borderColor: '#fff',
    borderRadius: normalize(8),
    backgroundColor: color.red_solf,
  },
});
