/*
 * Sets a value above its label in a column that grows into the free room of its row. The size
 * picks two font sizes at once, one for the value and one for the label, and the justification
 * decides which side both line up on. Layout props from the caller are spread last, so they win
 * over these defaults.
 */
import type { ReactNode } from 'react';
import { tokenMappers } from '../../styles/tokenMappers';
import type { tokenMaps } from '../../styles/tokenMaps';
import type { FlexProps } from '../layout/Flex';
import { Stack } from '../layout/Stack';
import { BodyText } from '../text/BodyText';
import { LabelText } from '../text/LabelText';

export interface DataChunkProps extends FlexProps {
  /** The value. */
  children?: ReactNode;
  label?: string;
  justification?: 'left' | 'right';
  size?: keyof typeof tokenMaps.dataChunk;
}

/** A value over its label. */
export function DataChunk({ children, label, justification = 'left', size = 'md', ...props }: DataChunkProps) {
  const { labelFontSize, valueFontSize } = tokenMappers.dataChunk(size);
  return (
    <Stack
      direction="column"
      flexGrow={1}
      justify="space-between"
      align={justification === 'left' ? 'flex-start' : 'flex-end'}
      {...props}
    >
      <BodyText size={valueFontSize} color="contentDefault">
        {children}
      </BodyText>
      <LabelText size={labelFontSize} color="contentSubtle">
        {label}
      </LabelText>
    </Stack>
  );
}
