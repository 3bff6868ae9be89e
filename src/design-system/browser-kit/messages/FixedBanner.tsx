/*
 * Draws a strip in the colours of its intent, with icon, text and an optional action button in one
 * row. The background takes the full width, while the row inside is held to `maxContentWidth` and
 * centred.
 */
import type { ReactNode } from 'react';
import { tokenMappers } from '../../styles/tokenMappers';
import { PlainButton } from '../buttons/PlainButton';
import type { PressHandler } from '../buttons/useInteraction';
import { Flex } from '../layout/Flex';
import { touchArea } from '../styles/touchArea';
import { actionContent, MessageIcon, MessageRow, MessageText, type MessageProps } from './messageParts';

/**
 * `onClick` is left out and declared anew, since it belongs to the action and not to the strip.
 */
interface FixedBannerProps extends Omit<MessageProps, 'onClick'> {
  /** At the end of the row. */
  action?: ReactNode;
  /**
   * Becomes the button's accessible name in place of what `action` shows.
   */
  actionLabel?: string;
  /** A press on the action. */
  onClick?: PressHandler;
}

/**
 * Goes to `touchArea` alone; it does not set the button's height.
 */
const ACTION_HEIGHT = 20;

/** A strip across the page. */
export function FixedBanner({
  intent = 'neutral',
  icon,
  hideIcon,
  title,
  children,
  action,
  actionLabel = 'Banner Action',
  onClick,
  ...props
}: FixedBannerProps) {
  const { background, content, link } = tokenMappers.fixedBanner(intent);
  return (
    <Flex bg={background} justify="center" py="space2" pl="space4" pr="space3" width="100%" {...props}>
      <MessageRow maxWidth="maxContentWidth">
        <MessageIcon intent={intent} icon={icon} hideIcon={hideIcon} color={content} />
        <MessageText title={title} color={content}>
          {children}
        </MessageText>
        {action && (
          <PlainButton aria-label={actionLabel} color={link} css={touchArea(ACTION_HEIGHT)} onClick={onClick}>
            {actionContent(action)}
          </PlainButton>
        )}
      </MessageRow>
    </Flex>
  );
}
