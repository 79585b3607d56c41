import {Asset} from 'expo-asset';
import {useState} from 'react';
import {icon} from '@/core/theme/icons';
import {ModalForm} from '@/dialogs/modals/life/ModalForm';
import {ModalInsuranceSum} from '@/dialogs/modals/life/ModalInsuranceSum';
import {ModalLifeDetail} from '@/dialogs/modals/life/ModalLifeDetail';
import {ModalLifeSign} from '@/dialogs/modals/life/ModalLifeSign';
import {ModalLifeTypeFilter} from '@/dialogs/modals/life/ModalLifeTypeFilter';
import {FormFields} from '@/forms/fields/FormFields';
import {useFormScreen} from '@/forms/fields/useFormScreen';
import {form_sum_insured} from '@/forms/life/lifePackage';
import {FilterModal, ModalLifeCompanyFilter} from '@/unused/lifeDialogs';
import {Sample} from '../Sample';

const INSURERS = [icon.life, icon.health, icon.home, icon.car].map((logo) => ({
  company_logo: Asset.fromModule(logo).uri,
}));
const PACKAGE = {set_package_name: 'คุ้มครองครอบครัว'};
const PAID = {age: 35, premium: 29_325, total_premium: 175_950, all_premium: 293_250, surrender_case: 98_532};
const BACK = {age: 12, payback: 9_000, total_payback: 54_000, all_payback: 396_000};

/** Dialogs for life insurance, and a drawer for selecting an insurance type. */
export function LifeDialogs() {
  const screen = useFormScreen({sum_insured: '150000'});
  const [type, setType] = useState<string>();
  return (
    <>
      <Sample name="ModalLifeTypeFilter">
        {(ref) => <ModalLifeTypeFilter ref={ref} type={type} onChangeType={setType} />}
      </Sample>
      {[false, true].map((isFail) => (
        <Sample
          key={String(isFail)}
          name={`ModalInsuranceSum ${isFail ? 'ผิดเงื่อนไข' : ''}`}
          values={['5,000,000', '200,000', PACKAGE]}
        >
          {(ref) => (
            <ModalInsuranceSum
              ref={ref}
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
            ref={ref}
            state={{company_name: 'สายธารประกันชีวิตและสุขภาพแห่งประเทศไทย'}}
            renderForm={() => <FormFields form={form_sum_insured} screen={screen} />}
            close={() => ref.current.closeModal()}
            onRoute={() => console.info(screen.values.sum_insured)}
          />
        )}
      </Sample>
      <Sample name="ModalLifeDetail เบี้ยประกัน" values={[PAID, 'premium']}>
        {(ref) => <ModalLifeDetail ref={ref} />}
      </Sample>
      <Sample name="ModalLifeDetail เงินจ่ายคืน" values={[BACK, 'payback']}>
        {(ref) => <ModalLifeDetail ref={ref} />}
      </Sample>
      <Sample name="ModalLifeSign" values={['payer']}>
        {(ref) => <ModalLifeSign ref={ref} signer="payer" />}
      </Sample>
      <Sample name="ModalLifeCompanyFilter" values={[2, 'LIFE']}>
        {(ref) => (
          <ModalLifeCompanyFilter ref={ref} company={INSURERS} route={(index, kind) => console.info(index, kind)} />
        )}
      </Sample>
      <Sample name="FilterModal">
        {(ref) => <FilterModal ref={ref} fnCallback={({value}) => console.info(value)} />}
      </Sample>
    </>
  );
}
