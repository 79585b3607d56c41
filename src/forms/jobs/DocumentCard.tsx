import type {ReactNode} from 'react';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm} from '@/components/layout';
import type {FormField} from '@/core/types/form';
import {FormFields} from '@/forms/fields/FormFields';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import type {PartViews} from '@/kit/base/partViews';

export interface DocumentCardProps {
  title: string;
  tiles: readonly FormField[];
  screen: FormScreen;
  partViews?: PartViews;
  /** Rendered above the tiles. */
  children?: ReactNode;
}

/** A titled card with fields of a job, usually tiles for attaching images and documents. */
export const DocumentCard = ({title, tiles, screen, partViews, children}: DocumentCardProps) => (
  <CardForm>
    <HeadLine title={title} />
    {children}
    <FormFields form={tiles} screen={screen} partViews={partViews} />
  </CardForm>
);
