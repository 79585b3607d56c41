import {type Ref, useState} from 'react';
import type {TextInput as PlatformInput, StyleProp, TextInputProps, TextStyle} from 'react-native';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {keepCaret} from '@/platform/keepCaret';
import {TextInput} from '@/platform/TextInput';

interface ValueInputProps extends Omit<TextInputProps, 'value'> {
  value?: unknown;
  /** How the value is shown once the box has been left; until then, and while it is typed in, it is shown as stored. */
  format?: string;
  focusStyle?: StyleProp<TextStyle>;
  ref?: Ref<PlatformInput>;
}

/** The text box of a form field. */
export function ValueInput({value, format, style, focusStyle, onFocus, onBlur, ...props}: ValueInputProps) {
  const [phase, setPhase] = useState<'fresh' | 'focused' | 'left'>('fresh');
  const text = value === undefined || value === null || value === false ? '' : String(value);
  return (
    <TextInput
      {...props}
      value={phase === 'left' && format ? convertStrToFormat(text, format) : text}
      style={[style, phase === 'focused' && focusStyle]}
      onChange={keepCaret}
      onFocus={(event) => {
        setPhase('focused');
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setPhase('left');
        onBlur?.(event);
      }}
    />
  );
}
