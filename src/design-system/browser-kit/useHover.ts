import { useState } from 'react';
import { isHoverableDevice } from './isHoverableDevice';

/** Whether a pointer rests on an enabled control, and the handlers that find out. */
export function useHover(isDisabled = false) {
  const [isOver, setIsOver] = useState(false);
  return {
    isHovered: isOver && !isDisabled,
    hoverHandlers: {
      onPointerEnter: () => setIsOver(isHoverableDevice()),
      onPointerLeave: () => setIsOver(false),
    },
  };
}
