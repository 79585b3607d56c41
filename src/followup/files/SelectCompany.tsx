import {LogoStrip, type LogoStripProps} from '@/components/lists/LogoStrip';
import {RenderCompanys} from '@/components/rows/RenderBrands';

/** The logos of the insurers. Selecting one shows the insurer's campaign files. */
export const SelectCompany = (props: Omit<LogoStripProps, 'title' | 'Column'>) => (
  <LogoStrip {...props} title="เลือกบริษัทประกัน" Column={RenderCompanys} />
);
