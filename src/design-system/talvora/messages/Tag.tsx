/*
 * Draws a small label on one line from texts and icons. The resolver turns intent, variant and
 * size, plus any overrides, into one look that styles both the box and its contents. Children are
 * then sorted by kind: texts and numbers become label texts, icons are redrawn at a fixed size,
 * and the rest is dropped.
 */
import { Children, isValidElement, type ReactNode } from 'react';
import type { StatusIntent, StatusVariant } from '#/config/theme/tokens/statusPalette';
import { styleResolvers } from '../../styles/styleResolvers';
import type { TagSize } from '../../styles/tagStyle';
import { Icon, type IconProps } from '../icon/Icon';
import type { FlexProps } from '../layout/Flex';
import { Stack } from '../layout/Stack';
import { LabelText } from '../text/LabelText';

export interface TagProps extends FlexProps {
  /** Texts and `Icon` elements; other elements are not drawn. */
  children?: ReactNode;
  intent?: StatusIntent;
  variant?: StatusVariant;
  size?: TagSize;
  /**
   * Read off the resolver's second parameter, so the two cannot drift apart.
   */
  overrides?: Parameters<typeof styleResolvers.tag>[1];
}

const ICON_SIZE = 12;
const LINE_HEIGHT = 12;

/** A short label that marks a thing: live, new, boosted. */
export function Tag({ children, intent, variant, size, overrides, ...props }: TagProps) {
  const look = styleResolvers.tag({ intent, variant, size }, overrides);
  return (
    <Stack
      wrap={false}
      align="center"
      bg={look.colour}
      borderColor={look.borderColor}
      borderStyle={look.borderStyle}
      borderWidth={look.borderWidth}
      borderRadius={look.cornerRadius}
      gap={look.contentSpacing}
      height={look.height}
      px={look.spacing}
      {...props}
    >
      {Children.map(children, (child) => {
        // Numbers count as text, so a child of 0 is drawn.
        if (typeof child === 'string' || typeof child === 'number') {
          return (
            <LabelText color={look.contentColour} lineHeight={LINE_HEIGHT}>
              {child}
            </LabelText>
          );
        }
        // The colour and the measures come after the icon's own props and replace them: an icon
        // marked `xl` is still given 12 by 12.
        if (!isValidElement<IconProps>(child) || child.type !== Icon) return null;
        return <Icon {...child.props} color={look.contentColour} width={ICON_SIZE} height={ICON_SIZE} />;
      })}
    </Stack>
  );
}
