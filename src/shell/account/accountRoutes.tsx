import type {ComponentType} from 'react';
import {NotBuiltYet} from '../navigation/NotBuiltYet';

/** The screens of the root stack besides the sign-in, each with its header. */
export const accountRoutes: Record<
  'Policy' | 'PolicyProfile' | 'ForgotPassword' | 'ChangePassword' | 'Register',
  ComponentType
> = {
  Policy: NotBuiltYet,
  PolicyProfile: NotBuiltYet,
  ForgotPassword: NotBuiltYet,
  ChangePassword: NotBuiltYet,
  Register: NotBuiltYet,
};
