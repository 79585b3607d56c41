import type {ReactNode} from 'react';
import {KeyboardAvoidingView, Platform} from 'react-native';
import {normalize} from '@/core/scaling';

interface KeyboardComponentProps {
  children: ReactNode;
  keyboardVerticalOffset?: number;
}

/** Keeps its children above the keyboard. Android does so by itself. */
export const KeyboardComponent = ({children, keyboardVerticalOffset = normalize(90)}: KeyboardComponentProps) => (
  <KeyboardAvoidingView
    style={{flex: 1}}
    behavior={Platform.OS === 'ios' ? 'padding' : undefined}
    keyboardVerticalOffset={keyboardVerticalOffset}
  >
    {children}
  </KeyboardAvoidingView>
);
