import {StatusModal} from '@/components/display/StatusModal';
import {HeadLine} from '@/components/headers/HeadLine';
import {SheetFrame, type SheetFrameProps} from '@/kit/base/SheetFrame';

interface TitledSheetProps extends SheetFrameProps {
  title?: string;
}

/** A bottom sheet that begins with its title. */
export const TitledSheet = ({title, children, ...props}: TitledSheetProps) => (
  <SheetFrame {...props}>
    <StatusModal />
    <HeadLine title={title} />
    {children}
  </SheetFrame>
);
