/*
 * Draws a message box that is either plain or, given `onClick`, one large button. Both ways go
 * through `draw`, so they share one layout and differ in who supplies the last props: the caller
 * directly, or `ButtonPrimitive`.
 */
import type { ReactNode } from 'react';
import { tokenMappers } from '../../styles/tokenMappers';
import { ButtonPrimitive } from '../buttons/ButtonPrimitive';
import type { PressHandler } from '../buttons/useInteraction';
import { Box, type BoxProps } from '../layout/Box';
import { Flex } from '../layout/Flex';
import { BodyText, HeaderText } from '../text/texts';
import { actionContent, MessageIcon, MessageRow, type MessageProps } from './messageParts';

interface ToastProps extends Omit<MessageProps, 'onClick'> {
  /** At the end of the row. */
  action?: ReactNode;
  /**
   * Names the whole toast and is used only together with `onClick`; the action is not wrapped in a
   * button of its own.
   */
  actionLabel?: string;
  /** Makes the whole toast pressable. */
  onClick?: PressHandler;
}

const WIDTH = 320;

/** A message that floats over the page. When it comes and goes is the caller's. */
export function Toast({
  as = 'div',
  intent = 'neutral',
  icon,
  hideIcon,
  title,
  children,
  action,
  actionLabel = 'Toast Action',
  onClick,
  css,
  ...props
}: ToastProps) {
  const look = tokenMappers.toast(intent);
  // The props passed in are spread last, so they win over the defaults, such as a caller's `width`
  // over the 320 here.
  const draw = (boxProps: BoxProps) => (
    <Box
      width={WIDTH}
      bg={look.background}
      borderRadius="borderRadiusCircle"
      boxShadow="elevationsAllAroundHigh"
      py="space2"
      px="space6"
      css={css}
      {...boxProps}
    >
      <MessageRow alignItems="center">
        <MessageIcon intent={intent} icon={icon} hideIcon={hideIcon} color={look.content} />
        <Flex direction="column" flex={1} minWidth={0} color={look.content}>
          {title && <HeaderText size="sm">{title}</HeaderText>}
          <BodyText>{children}</BodyText>
        </Flex>
        {action && <Box color={look.action}>{actionContent(action)}</Box>}
      </MessageRow>
    </Box>
  );
  // An `action` without `onClick` does not make the toast pressable; it is drawn as plain content.
  if (!onClick) return draw({ as, ...props });
  return (
    <ButtonPrimitive as={as} aria-label={actionLabel} cursor="pointer" onClick={onClick} {...props}>
      {(_state, buttonProps) => draw(buttonProps)}
    </ButtonPrimitive>
  );
}
