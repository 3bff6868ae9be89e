import { Children, type ReactNode } from 'react';
import type { TextStyle } from 'react-native';

/**
 * A text in capitals that are made here. The phone would make them in its own language, whatever that of the text is: in
 * Turkish "EXPİRES".
 */
export function withOwnCapitals(style: TextStyle, children: ReactNode): { style: TextStyle; children: ReactNode } {
  if (style.textTransform !== 'uppercase') return { style, children };
  return {
    style: { ...style, textTransform: 'none' },
    children:
      typeof children === 'string'
        ? children.toUpperCase()
        : Children.map(children, (child) => (typeof child === 'string' ? child.toUpperCase() : child)),
  };
}
