import type {ReactNode} from 'react';
import {LoadFailed} from './LoadFailed';
import {LoadingRows, type RowShape} from './LoadingRows';

interface LoadStateProps {
  isLoading: boolean;
  hasFailed: boolean;
  /** Why, when it is known. */
  message?: string;
  onRetry: () => void;
  /** What the missing rows look like. */
  rowShape?: RowShape;
  /** What shows after a load that brought nothing to show. Without it that counts as a failure. */
  children?: ReactNode;
}

/** Stands where rows are missing, and tells why. */
export function LoadState({isLoading, hasFailed, message, onRetry, rowShape, children}: LoadStateProps) {
  if (isLoading) return <LoadingRows shape={rowShape} />;
  if (!hasFailed && children !== undefined) return children;
  return <LoadFailed onRetry={onRetry} hint={hasFailed ? message : 'กรุณาลองใหม่อีกครั้ง'} />;
}
