import type {ComponentProps} from 'react';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {normalize} from '@/core/scaling';

const distance = {marginTop: normalize(10)};

/** A `ButtonMain` for dialogs, with a gap above it. */
export const DialogButton = ({touchStyle, ...props}: ComponentProps<typeof ButtonMain>) => (
  <ButtonMain {...props} touchStyle={[distance, touchStyle]} />
);
