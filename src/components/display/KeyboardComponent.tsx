import type {ReactNode} from 'react';
import {KeyboardAvoidingView} from 'react-native';
import {normalize} from '@/core/scaling';

interface KeyboardComponentProps {
  children: ReactNode;
  keyboardVerticalOffset?: number;
}

/** Keeps its children above the keyboard. */
export const KeyboardComponent = ({children, keyboardVerticalOffset = normalize(90)}: KeyboardComponentProps) => (
  <KeyboardAvoidingView style={{flex: 1}} behavior="padding" keyboardVerticalOffset={keyboardVerticalOffset}>
    {children}
  </KeyboardAvoidingView>
);
