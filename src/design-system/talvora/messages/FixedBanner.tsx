/*
 * Draws a full-width strip whose contents are held to the maximum content width and centred. The
 * intent becomes three colours: one for the background, one shared by icon and text, and one for
 * the action. The finished strip is returned bare or inside a touchable, depending on whether a
 * press handler was given.
 */
import type { ReactNode } from 'react';
import { tokenMappers } from '../../styles/tokenMappers';
import { Box } from '../layout/Box';
import { Flex, type FlexProps } from '../layout/Flex';
import { Touchable, type TouchableProps } from '../press/Touchable';
import { HeaderText } from '../text/HeaderText';
import { MessageIcon } from './MessageIcon';
import type { MessageProps } from './messageProps';
import { MessageText } from './MessageText';

/**
 * `Omit` drops the flex props that share a name with a message prop, so the message's meaning of
 * that name holds.
 */
export interface FixedBannerProps extends MessageProps, Omit<FlexProps, keyof MessageProps> {
  /** At the end of the row. */
  action?: ReactNode;
  /** Makes the whole banner pressable. */
  onPress?: TouchableProps['onPress'];
}

/** A strip across the page. */
export function FixedBanner({
  children,
  title,
  intent = 'neutral',
  icon,
  hideIcon = false,
  action,
  onPress,
  ...props
}: FixedBannerProps) {
  const { background, content, link } = tokenMappers.fixedBanner(intent);
  const banner = (
    <Flex bg={background} justify="center" py="space2" pl="space4" pr="space3" width="100%" {...props}>
      <Flex align="start" justify="center" gap="space3" width="100%" maxWidth="maxContentWidth">
        <MessageIcon intent={intent} icon={icon} hideIcon={hideIcon} color={content} />
        <MessageText title={title} color={content}>
          {children}
        </MessageText>
        {action && (
          <Box bg="backgroundTransparent" border={0} p="space0" color={link}>
            {typeof action === 'string' ? <HeaderText size="sm">{action}</HeaderText> : action}
          </Box>
        )}
      </Flex>
    </Flex>
  );
  // Without a handler there is no button role, so a screen reader does not offer a plain notice as
  // something to press.
  if (!onPress) return banner;
  return (
    <Touchable accessibilityRole="button" width="100%" onPress={onPress}>
      {banner}
    </Touchable>
  );
}
