/*
 * Draws a rounded, shadowed message with an icon, a title over a text, and an action at the end of
 * the row. The intent is mapped to one look that colours all of these. The polite live region asks
 * screen readers to read the toast out once they have finished what they are saying. It keeps no
 * state and sets no timer, so it stays for as long as the caller renders it.
 */
import { isValidElement, type ReactNode } from 'react';
import { tokenMappers } from '../../styles/tokenMappers';
import { IconWithColor } from '../icon/IconWithColor';
import { Box, type BoxProps } from '../layout/Box';
import { Flex } from '../layout/Flex';
import { Stack } from '../layout/Stack';
import { Touchable, type TouchableProps } from '../press/Touchable';
import { useTheme } from '../TalvoraProvider';
import { BodyText } from '../text/BodyText';
import { HeaderText } from '../text/HeaderText';
import { MessageIcon } from './MessageIcon';
import type { MessageProps } from './messageProps';

export interface ToastProps extends MessageProps, Omit<BoxProps, keyof MessageProps> {
  /** A text or an icon at the end of the row. */
  action?: ReactNode;
  /** Makes the whole toast pressable. */
  onPress?: TouchableProps['onPress'];
}

/**
 * A preferred width: `maxWidth` lets the toast get narrower where its container is.
 */
const WIDTH = 320;

/** A message that floats over the page. When it comes and goes is the caller's. */
export function Toast({
  children,
  title,
  intent = 'neutral',
  icon,
  hideIcon = false,
  action,
  onPress,
  ...props
}: ToastProps) {
  // The whole theme is kept because `IconWithColor` takes it as a prop.
  const theme = useTheme();
  // An action given as an element gets the `icon` colour through `IconWithColor`; any other action
  // is set as small header text in the `action` colour.
  const look = tokenMappers.toast(intent);
  const toast = (
    <Box
      accessibilityLiveRegion="polite"
      width={WIDTH}
      maxWidth="100%"
      bg={look.background}
      borderRadius="borderRadiusCircle"
      boxShadow="elevationsAllAroundHigh"
      py="space2"
      px="space6"
      {...props}
    >
      <Flex align="center" gap="space3">
        <MessageIcon intent={intent} icon={icon} hideIcon={hideIcon} color={look.icon} />
        <Flex direction="column" flex={1}>
          {title && (
            <HeaderText size="sm" color={look.content}>
              {title}
            </HeaderText>
          )}
          {children !== undefined && <BodyText color={look.content}>{children}</BodyText>}
        </Flex>
        {action && (
          <Box color={look.action}>
            {isValidElement<{ color?: string }>(action) ? (
              <IconWithColor theme={theme} icon={action} color={look.icon} />
            ) : (
              <HeaderText size="sm" color={look.action}>
                {action}
              </HeaderText>
            )}
          </Box>
        )}
      </Flex>
    </Box>
  );
  // Only a toast with a handler is wrapped in a button, so a plain one is not announced as
  // pressable.
  return (
    <Stack>
      {onPress ? (
        <Touchable accessibilityRole="button" onPress={onPress}>
          {toast}
        </Touchable>
      ) : (
        toast
      )}
    </Stack>
  );
}
