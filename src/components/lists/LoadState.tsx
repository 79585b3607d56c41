import type {ReactNode} from 'react';
import {LoadFailed} from './LoadFailed';
import {LoadingRows, type RowShape} from './LoadingRows';

interface LoadStateProps {
  isLoading: boolean;
  hasFailed: boolean;
  /** Reason for the failure, if known. */
  message?: string;
  onRetry: () => void;
  /** Shape of the placeholder rows. */
  rowShape?: RowShape;
  /** Shown if the load succeeded but returned nothing. If missing, an error is shown instead. */
  children?: ReactNode;
}

/** Shown in place of content that is still loading, that failed to load, or that is empty. */
export function LoadState({isLoading, hasFailed, message, onRetry, rowShape, children}: LoadStateProps) {
  if (isLoading) return <LoadingRows shape={rowShape} />;
  if (!hasFailed && children !== undefined) return children;
  return <LoadFailed onRetry={onRetry} hint={hasFailed ? message : 'กรุณาลองใหม่อีกครั้ง'} />;
}
