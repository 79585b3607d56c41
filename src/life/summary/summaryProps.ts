import type {LifeSummary} from '@/core/records/life';
import type {ModalLifeDetailHandle} from '@/dialogs/modals/life/ModalLifeDetail';
import type {Rider} from './PlanCards';
import type {YearFigures} from './yearFigures';

/** What the layouts for phones and tablets show, and what can be pressed in them. */
export interface SummaryProps {
  summary: LifeSummary;
  /** Of the chosen year. */
  figures: YearFigures;
  onAgeChange: (age: number) => void;
  openPlan: () => void;
  openRider: (rider: Rider) => void;
  openYear: ModalLifeDetailHandle['open'];
  onRoute: () => void;
}
