import {LogoStrip, type LogoStripProps} from '@/components/lists/LogoStrip';
import {RenderCompanys} from '@/components/rows/RenderBrands';

/** The insurers whose files can be had, by their logos. */
export const SelectCompany = (props: Omit<LogoStripProps, 'title' | 'Column'>) => (
  <LogoStrip {...props} title="เลือกบริษัทประกัน" Column={RenderCompanys} />
);
