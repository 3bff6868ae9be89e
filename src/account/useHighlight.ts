import { useState } from 'react';

/** Whether a finger or a pointer is on a control, with the handlers that tell. */
export function useHighlight() {
  const [isPressed, setIsPressed] = useState(false);
  const [isHovered, setIsHovered] = useState(false);
  return {
    isHighlighted: isPressed || isHovered,
    highlightEvents: {
      onInteractionIn: () => setIsPressed(true),
      onInteractionOut: () => setIsPressed(false),
      onMouseOver: () => setIsHovered(true),
      onMouseOut: () => setIsHovered(false),
    },
  };
}
