import {StatusModal} from '@/components/display/StatusModal';
import {HeadLine} from '@/components/headers/HeadLine';
import {SheetFrame, type SheetFrameProps} from '@/kit/base/SheetFrame';

export interface TitledSheetProps extends SheetFrameProps {
  title?: string;
  /** Makes the title's underline as wide as the title. */
  followText?: boolean;
}

/** A bottom sheet that starts with its title. */
export const TitledSheet = ({title, followText, children, ...props}: TitledSheetProps) => (
  <SheetFrame {...props}>
    <StatusModal />
    <HeadLine title={title} followText={followText} />
    {children}
  </SheetFrame>
);
