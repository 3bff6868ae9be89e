/*
 * Draws a bordered box with an icon, a text and, if asked for, a cross at the end of the row. The
 * intent is mapped to colour tokens, which the box, the icon and the text take by name. The box
 * itself is not pressable: `onPress` is handed to the cross alone, so it has no effect unless
 * `dismissable` is set.
 */
import { touchSlop } from '../../accessibility/touchSlop';
import { tokenMappers } from '../../styles/tokenMappers';
import { Box, type BoxProps } from '../layout/Box';
import { Flex } from '../layout/Flex';
import { Touchable, type TouchableProps } from '../press/Touchable';
import { useTheme } from '../TalvoraProvider';
import { getIcon } from './getIcon';
import { MessageIcon } from './MessageIcon';
import type { MessageProps } from './messageProps';
import { MessageText } from './MessageText';

export interface FloatingBannerProps extends MessageProps, Omit<BoxProps, keyof MessageProps> {
  /** Shows a close button. */
  dismissable?: boolean;
  /** A press on the close button. */
  onPress?: TouchableProps['onPress'];
}

/**
 * The touchable sets its height but no width, so this is handed to `touchSlop` as the second
 * measure.
 */
const CROSS_WIDTH = 24;

/** A boxed message between other contents. */
export function FloatingBanner({
  children,
  title,
  intent = 'neutral',
  icon,
  hideIcon = false,
  dismissable = false,
  onPress,
  ...props
}: FloatingBannerProps) {
  const { colors, lineHeights } = useTheme();
  // Holds token names, not colour values. `getIcon` passes its colour straight to the drawing, so
  // the cross needs the lookup in `colors` first.
  const look = tokenMappers.floatingBanner(intent);
  return (
    <Box
      bg={look.background}
      borderStyle="solid"
      borderWidth="borderWidthDefault"
      borderColor={look.border}
      borderRadius="borderRadiusDefault"
      py="space2"
      pl="space4"
      pr="space3"
      width="100%"
      {...props}
    >
      <Flex align="start" gap="space3">
        <MessageIcon intent={intent} icon={icon} hideIcon={hideIcon} color={look.icon} />
        <MessageText title={title} color={look.content}>
          {children}
        </MessageText>
        {dismissable && (
          <Touchable
            accessibilityRole="button"
            accessibilityLabel="Dismiss"
            bg="backgroundTransparent"
            height={lineHeights.bodyMediumRegular}
            justifyContent="center"
            hitSlop={touchSlop(lineHeights.bodyMediumRegular, CROSS_WIDTH)}
            onPress={onPress}
          >
            {getIcon(intent, colors[look.link], true)}
          </Touchable>
        )}
      </Flex>
    </Box>
  );
}
