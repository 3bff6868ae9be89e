/*
 * Draws an icon and a text side by side on a rounded background, without a border, an action or a
 * press handler of its own. The intent gives the colours of background, icon and text. Flex props
 * from the caller are spread last and can replace the spacing, the width and the background.
 */
import { tokenMappers } from '../../styles/tokenMappers';
import { Flex, type FlexProps } from '../layout/Flex';
import { MessageIcon } from './MessageIcon';
import type { MessageProps } from './messageProps';
import { MessageText } from './MessageText';

export interface InlineMessageProps extends MessageProps, Omit<FlexProps, keyof MessageProps> {}

/** A remark that belongs to what stands around it. */
export function InlineMessage({
  children,
  title,
  intent = 'neutral',
  icon,
  hideIcon = false,
  ...props
}: InlineMessageProps) {
  const look = tokenMappers.inlineMessage(intent);
  return (
    <Flex
      bg={look.background}
      borderRadius="borderRadius020"
      gap="space3"
      py="space2"
      pr="space3"
      pl="space4"
      width="100%"
      {...props}
    >
      <MessageIcon intent={intent} icon={icon} hideIcon={hideIcon} color={look.icon} />
      <MessageText title={title} color={look.content}>
        {children}
      </MessageText>
    </Flex>
  );
}
