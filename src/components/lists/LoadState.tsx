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
  /** What shows after a load that brought nothing to show. */
  children?: ReactNode;
}

/** Stands where rows are missing, and tells why. */
export const LoadState = ({isLoading, hasFailed, message, onRetry, isLow, children}: LoadStateProps) =>
  isLoading ? <LoadingRows isLow={isLow} /> : hasFailed ? <LoadFailed onRetry={onRetry} hint={message} /> : children;
