import type {ReactNode} from 'react';
import {LoadFailed} from './LoadFailed';
import {LoadingRows} from './LoadingRows';

interface LoadStateProps {
  isLoading: boolean;
  hasFailed: boolean;
  /** Why, when it is known. */
  message?: string;
  onRetry: () => void;
  /** The rows are low. */
  isLow?: boolean;
  /** What shows after a load that brought nothing to show. Without it that counts as a failure. */
  children?: ReactNode;
}

/** Stands where rows are missing, and tells why. */
export function LoadState({isLoading, hasFailed, message, onRetry, isLow, children}: LoadStateProps) {
  if (isLoading) return <LoadingRows isLow={isLow} />;
  if (!hasFailed && children !== undefined) return children;
  return <LoadFailed onRetry={onRetry} hint={hasFailed ? message : 'กรุณาลองใหม่อีกครั้ง'} />;
}
