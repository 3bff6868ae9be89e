import { touchSlop } from '../../accessibility/touchSlop';

/** Lets a small control take the touches around it. */
export function touchArea(height: number, width?: number) {
  const { top, bottom, left, right } = touchSlop(height, width);
  return {
    position: 'relative',
    '&::after': { content: '""', position: 'absolute', inset: `${-top}px ${-right}px ${-bottom}px ${-left}px` },
  } as const;
}
