/*
 * Stacks a label over a smaller subtext for the selection controls and dims both when the control
 * is disabled. Text sizes follow the control's size.
 */
import type { ReactNode } from 'react';
import { Box, type BoxProps } from '../layout/Box';
import { BodyText } from '../text/BodyText';
import { LabelText } from '../text/LabelText';
import { getLabelTextSize, isRoomy, type SelectionControlSize } from './selectionControlSizes';

interface ControlTextsProps extends BoxProps {
  size: SelectionControlSize;
  disabled: boolean;
  label: ReactNode;
  subtext?: string;
}

/** The texts beside a check box or a radio button. */
export function ControlTexts({ size, disabled, label, subtext, ...props }: ControlTextsProps) {
  // An empty string counts as no label, but the number 0 is a label and is drawn.
  const hasLabel = label !== undefined && label !== '';
  // With neither text there is no box at all, so the control stands alone in its row.
  if (!hasLabel && !subtext) return null;
  return (
    <Box flexShrink={1} {...props}>
      {hasLabel && (
        <BodyText
          size={size === 'xs' ? 'sm' : size}
          mt={isRoomy(size) ? 'space025' : 'space0'}
          color={disabled ? 'contentDisabled' : 'contentDefault'}
        >
          {label}
        </BodyText>
      )}
      {subtext && (
        <LabelText size={getLabelTextSize(size)} color={disabled ? 'contentDisabled' : 'contentSubtle'}>
          {subtext}
        </LabelText>
      )}
    </Box>
  );
}
