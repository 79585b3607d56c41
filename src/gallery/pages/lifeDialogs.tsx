/*
 * Gives each life insurance dialog a button that opens it, and logs what is chosen or submitted.
 * Most dialogs sit in a Sample, which hands them a ref through a function as its child. The type
 * filter has its own component because its choice must be kept and passed back in. The dialogs
 * with a form all draw the same form from one shared screen state.
 */
import {Asset} from 'expo-asset';
import {useRef, useState} from 'react';
import {ScrollView} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {icon} from '@/core/theme/icons';
import {ModalForm, type ModalFormHandle} from '@/dialogs/modals/life/ModalForm';
import {ModalInsuranceSum} from '@/dialogs/modals/life/ModalInsuranceSum';
import {ModalLifeTypeFilter, type ModalLifeTypeFilterHandle} from '@/dialogs/modals/life/ModalLifeTypeFilter';
import {FormFields} from '@/forms/fields/FormFields';
import {useFormScreen} from '@/forms/fields/useFormScreen';
import {form_sum_insured} from '@/forms/life/lifePackage';
import {FilterModal, ModalLifeCompanyFilter} from '@/unused/lifeDialogs';
import {Sample} from '../Sample';

/**
 * Resolves the bundled icons to uris when the module loads, since company_logo holds a uri and not
 * an image module.
 */
const INSURERS = [icon.life, icon.health, icon.home, icon.car].map((logo) => ({
  company_logo: Asset.fromModule(logo).uri,
}));
const PACKAGE = {set_package_name: 'คุ้มครองครอบครัว'};

/**
 * Keeps the chosen type outside the dialog: a choice goes through setType, returns as the `type`
 * prop and appears in the button's title.
 */
function TypeFilterSample() {
  const dialog = useRef<ModalLifeTypeFilterHandle>(null);
  // Undefined until a type is chosen; the title then shows an empty text in its place.
  const [type, setType] = useState<string>();
  return (
    <>
      <ButtonMain title={`ModalLifeTypeFilter ${type ?? ''}`} onPress={() => dialog.current?.open()} />
      <ModalLifeTypeFilter ref={dialog} type={type} onChangeType={setType} />
    </>
  );
}

/** The dialogs of life insurance, and those that no screen opens. */
export default function LifeDialogs() {
  // Shared by both versions of ModalInsuranceSum and by ModalForm, so a sum entered in one is also
  // the value in the others. The callbacks read it from `screen.values`.
  const screen = useFormScreen({sum_insured: '150000'});
  // The cast `ref as never` lets a Sample's general ref fit any dialog's handle type, which also
  // means the compiler doesn't check the match. ModalForm closes itself through that same ref, so
  // its `close` has to name the handle type to reach closeModal.
  return (
    <SafeAreaProvider>
      <ScrollView contentContainerStyle={{padding: 16}}>
        <TypeFilterSample />
        {[false, true].map((isFail) => (
          <Sample
            key={String(isFail)}
            name={`ModalInsuranceSum ${isFail ? 'ผิดเงื่อนไข' : ''}`}
            values={['5,000,000', '200,000', PACKAGE]}
          >
            {(ref) => (
              <ModalInsuranceSum
                ref={ref as never}
                renderForm={() => <FormFields form={form_sum_insured} screen={screen} />}
                isFail={isFail}
                onSubmit={() => console.info(screen.values.sum_insured)}
              />
            )}
          </Sample>
        ))}
        <Sample name="ModalForm">
          {(ref) => (
            <ModalForm
              ref={ref as never}
              state={{company_name: 'สายธารประกันชีวิตและสุขภาพแห่งประเทศไทย'}}
              renderForm={() => <FormFields form={form_sum_insured} screen={screen} />}
              close={() => (ref.current as ModalFormHandle).closeModal()}
              onRoute={() => console.info(screen.values.sum_insured)}
            />
          )}
        </Sample>
        <Sample name="ModalLifeCompanyFilter" values={[2, 'LIFE']}>
          {(ref) => (
            <ModalLifeCompanyFilter
              ref={ref as never}
              company={INSURERS}
              route={(index, type) => console.info(index, type)}
            />
          )}
        </Sample>
        <Sample name="FilterModal">
          {(ref) => <FilterModal ref={ref} fnCallback={({value}) => console.info(value)} />}
        </Sample>
      </ScrollView>
    </SafeAreaProvider>
  );
}
