/*
 * Draws two coloured parts side by side inside one rounded frame. Both looks come from the same
 * resolver with the same intent and size and differ by variant, `fill` for the label and `subtle`
 * for the children. The frame takes its height, border and corners from the first.
 */
import type { ReactNode } from 'react';
import type { StatusIntent } from '#/config/theme/tokens/statusPalette';
import { styleResolvers } from '../../styles/styleResolvers';
import type { TagSize } from '../../styles/tagStyle';
import { Flex, type FlexProps } from '../layout/Flex';
import { LabelText } from '../text/texts';

interface SplitTagProps extends Omit<FlexProps, 'size' | 'label'> {
  /** The first part, which stands out. */
  label: ReactNode;
  /** The second part. */
  children?: ReactNode;
  intent?: StatusIntent;
  size?: TagSize;
}

/** A tag in two parts: what it is about, and what it says of that. */
export function SplitTag({ label, children, intent, size, ...props }: SplitTagProps) {
  const frame = styleResolvers.tag({ intent, size, variant: 'fill' });
  // The list is fixed at two in this order, which is why the position can serve as key.
  const parts = [
    { content: label, look: frame },
    { content: children, look: styleResolvers.tag({ intent, size, variant: 'subtle' }) },
  ];
  // Hidden overflow cuts the parts' backgrounds to the frame's rounded corners.
  return (
    <Flex
      width="fit-content"
      height={frame.height}
      borderStyle={frame.borderStyle}
      borderWidth={frame.borderWidth}
      borderColor={frame.borderColor}
      borderRadius={frame.cornerRadius}
      overflow="hidden"
      {...props}
    >
      {parts.map(({ content, look }, position) => (
        <Flex key={position} align="center" px={look.spacing} bg={look.colour}>
          <LabelText color={look.contentColour}>{content}</LabelText>
        </Flex>
      ))}
    </Flex>
  );
}
