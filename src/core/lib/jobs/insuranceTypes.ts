import {
  acc_insurance,
  acc_insurance_covid_follow,
  acc_insurance_disease_follow,
  acc_insurance_health_follow,
  acc_insurance_home,
  acc_insurance_life,
  acc_insurance_miscell_follow,
  acc_insurance_pa_follow,
  acc_insurance_trans_follow,
  acc_insurance_travel_follow,
} from '@/constants/jobs/insuranceCards';
import {
  form_follow,
  form_follow_member,
  form_follow_non,
  form_follow_non_member,
  form_follow_non_trans,
  form_follow_non_trans_member,
  form_wait,
  form_wait_non,
} from '@/constants/jobs/jobLists';
import {arr_commission, arr_commission_non} from '@/constants/sales/commissionCards';
import type {FollowItem} from '@/core/records/job';
import type {Flow} from '@/core/records/nonMotor';
import type {JobFigures, SoldPolicy} from '@/core/records/policy';
import type {WaitItem} from '@/core/records/quotation';
import type {IconName} from '@/core/theme/icons';
import type {RowsOf} from '@/core/types/tables';
import {getFlow, lineOfBusinessName} from './flows';

type Rows = RowsOf<SoldPolicy>;
type JobRows = RowsOf<FollowItem>;

/** The icon and the display rows for the jobs of a line of business. */
interface LineDisplay {
  icon: IconName;
  /** Rows of a card in the waiting list. */
  wait: RowsOf<WaitItem>;
  /** Rows of a card in the lists of submitted jobs. */
  follow: JobRows;
  /** Rows of a card in a member's list of their own policies. */
  followMember: JobRows;
  commission: RowsOf<JobFigures>;
  /** Rows of the card that shows the policy of a job (`AccorInsurance`). */
  detail: Rows;
}

const car: LineDisplay = {
  icon: 'car',
  wait: form_wait,
  follow: form_follow,
  followMember: form_follow_member,
  commission: arr_commission,
  detail: acc_insurance,
};
const nonMotor = (icon: IconName, detail: Rows): LineDisplay => ({
  icon,
  wait: form_wait_non,
  follow: form_follow_non,
  followMember: form_follow_non_member,
  commission: arr_commission_non,
  detail,
});

const displays: Record<string, LineDisplay> = {
  AUTO: car,
  HOME: nonMotor('home', acc_insurance_home),
  COVID: nonMotor('covid_ins', acc_insurance_covid_follow),
  PA: nonMotor('self', acc_insurance_pa_follow),
  TRANS: {
    ...nonMotor('transport', acc_insurance_trans_follow),
    follow: form_follow_non_trans,
    followMember: form_follow_non_trans_member,
    commission: arr_commission,
  },
  TRAVEL: nonMotor('trans', acc_insurance_travel_follow),
  HEALTH: nonMotor('health', acc_insurance_health_follow),
  DISEASE: nonMotor('disease', acc_insurance_disease_follow),
  RISK: nonMotor('iar', acc_insurance_home),
  MISCELL: nonMotor('oother', acc_insurance_miscell_follow),
  LIFE: {...nonMotor('life', acc_insurance_life), commission: arr_commission},
  GROUP: {...car, icon: 'group', commission: arr_commission_non},
} satisfies Record<Flow, LineDisplay>;
const displaysByName = new Map(Object.entries(displays).map(([flow, display]) => [getFlow(flow), display]));

const findDisplay = (name: string) => displaysByName.get(lineOfBusinessName(name));
const getDisplay = (name: string) => findDisplay(name) ?? car;

/** Returns the icon for the insurance type `name`. If the type is unknown, the flow code determines the icon. */
export const IconTypeIns = (name?: string | null, flow?: string): IconName =>
  (findDisplay(name ?? '') ?? getDisplay(getFlow(flow))).icon;
export const constantTypeIns = (name = '') => getDisplay(name).wait;
export const constantFollowIns = (name?: string | null, isMember = false) =>
  getDisplay(name ?? '')[isMember ? 'followMember' : 'follow'];
export const constantHistoryCom = (name?: string | null) => getDisplay(name ?? '').commission;
export const constantDetailFollowIns = (name?: string | null) => getDisplay(name ?? '').detail;
