import {render, screen} from '@testing-library/react-native';
import type {ReactElement} from 'react';

/** Renders a card, and returns all texts below its title, each followed by `|`. */
export function textsOf(card: ReactElement): string {
  render(card);
  const write = (node: unknown): string => {
    if (typeof node === 'string') return node;
    if (Array.isArray(node)) return node.map(write).join('');
    const {type, children} = node as {type: string; children: unknown[] | null};
    return write(children ?? []) + (type === 'Text' ? '|' : '');
  };
  return write(screen.toJSON()).replace(/^[^|]*\|/, '');
}
