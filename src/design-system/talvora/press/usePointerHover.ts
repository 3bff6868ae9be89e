import { useState } from 'react';
import { isWeb } from '#/config/platform/platformChecks';

/** Whether a mouse rests on an enabled control, and the handlers that find out. */
export function usePointerHover(isDisabled: boolean) {
  const [isOver, setIsOver] = useState(false);
  return {
    isHovered: isOver && !isDisabled,
    hoverHandlers: {
      onHoverIn: () => setIsOver(isWeb),
      onHoverOut: () => setIsOver(false),
    },
  };
}
