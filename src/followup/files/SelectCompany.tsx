import {LogoStrip, type LogoStripProps} from '@/components/lists/LogoStrip';
import {RenderCompanys} from '@/components/rows/RenderBrands';

/** The logos of the insurers, to select the one whose campaign files are shown. */
export const SelectCompany = (props: Omit<LogoStripProps, 'title' | 'Column'>) => (
  <LogoStrip {...props} title="เลือกบริษัทประกัน" Column={RenderCompanys} />
);
