/*
 * Types what the summary layouts share: plan data and one year's figures come in, user actions go
 * out through callbacks.
 */
import type {LifeSummary} from '@/core/records/life';
import type {ModalLifeDetailHandle} from '@/dialogs/modals/life/ModalLifeDetail';
import type {Rider} from './PlanCards';
import type {YearFigures} from './policyYearAmounts';

/** Props of `PhoneSummary` and `TabletSummary`. */
export interface SummaryProps {
  summary: LifeSummary;
  /** Figures of the selected year. */
  figures: YearFigures;
  onAgeChange: (age: number) => void;
  openPlan: () => void;
  openRider: (rider: Rider) => void;
  /**
   * Follows the dialog's own `open` signature, so both change together.
   */
  openYear: ModalLifeDetailHandle['open'];
  onRoute: () => void;
}
