import {useState} from 'react';
import {FORM_SEARCH_HEALTH, FORM_SEARCH_MISCELL, FORM_SEARCH_TRAVEL} from '@/catalogue/search';
import type {ComparedFlow} from '@/core/records/nonMotor';
import {AppTheme} from '@/core/theme/appTheme';
import type {OpenRecord} from '@/core/types/records';
import {FilterNonmotorAutoModal} from '@/dialogs/filters/FilterNonmotorAutoModal';
import {KuvProvider} from '@/kit/theme/KuvProvider';
import {Sample} from '../Sample';
import {serverResults} from '../serverResults';

const options = (...labels: (string | number)[]) => labels.map((label) => ({label: String(label), value: label}));
const birth = {data_day: options('01', '02'), data_month: options('01', '02'), data_year: options(2530, 2531)};

const optionLists: OpenRecord = {
  '/default/home': {
    data_waranty: options('1 ปี', '2 ปี'),
    data_material_type: options('ตึก', 'ไม้'),
    data_detail_type: options('อยู่อาศัย', 'ประกอบการค้า'),
    data_type: options('บ้าน', 'คอนโด'),
    data_type_sme: options('สำนักงาน', 'ร้านค้า'),
    data_area: options('100-150 ตรม.', '151-250 ตรม.'),
    data_area_condo: options('20-30 ตรม.', '31-50 ตรม.'),
  },
  '/default/pa': {
    ...birth,
    personal_no: [
      {label: '1 คน', value: 1},
      {label: '2 คน', value: 2},
    ],
    personal_type: [
      {label: 'ผู้ใหญ่', value: 'ผู้ใหญ่', personal: '1'},
      {label: 'ครอบครัว', value: 'ครอบครัว', personal: '2'},
    ],
    data_carreer: options('พนักงานบริษัท', 'ข้าราชการ'),
  },
  '/default/trans': {data_location: []},
  '/default/health': birth,
  '/default/travel': {data_location: options('ไทย (Thailand)', 'ญี่ปุ่น')},
  '/default/miscell': {...birth, data_insurance: options('ประกันชดเชยรายได้', 'ประกันกระจก')},
};

Object.assign(serverResults, optionLists);

const searches: Record<string, OpenRecord> = {
  HOME: {detail_type: 'อยู่อาศัย', type: 'บ้าน', area: '100-150 ตรม.', waranty: '1 ปี', material_type: 'ตึก'},
  PA: {personal: '1 คน', type_personal: 'ผู้ใหญ่', med: 'yes', hap: 'no', funeral_fee: 'no', tunprakun: 300000},
  TRANS: {tunprakun: 500000},
  HEALTH: {form: FORM_SEARCH_HEALTH, tunprakun: 500000},
  TRAVEL: {form: FORM_SEARCH_TRAVEL, travel_type: 'ต่างประเทศ', traveler_type: 'เดี่ยว', detail_type: 'รายเที่ยว'},
  MISCELL: {form: FORM_SEARCH_MISCELL},
} satisfies Record<ComparedFlow, OpenRecord>;

/** The filter of the non-motor price comparison for each line of business. Each search is logged to the console. */
export function PriceFilters() {
  const [lastSearch, setLastSearch] = useState<OpenRecord>({});
  return (
    <KuvProvider theme={AppTheme}>
      {Object.entries(searches).map(([flow, search]) => (
        <Sample key={flow} name={`FilterNonmotorAutoModal ${flow}`}>
          {(ref) => (
            <FilterNonmotorAutoModal
              ref={ref}
              item={{...search, default_items: search, ...(lastSearch.flow === flow && lastSearch), flow}}
              fnCallback={({items}) => {
                console.info(JSON.stringify(items));
                setLastSearch(items);
              }}
            />
          )}
        </Sample>
      ))}
    </KuvProvider>
  );
}
