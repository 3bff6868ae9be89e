import type { ReactNode } from 'react';
import type { ColorToken } from '#/config/theme/tokens/themeTypes';
import type { Intent } from '../../styles/tokenMaps';
import {
  FeedbackErrorHexagon,
  FeedbackInformationCircle,
  FeedbackWarningDiamond,
  GeneralTickCircle,
} from '../icons/iconSet';
import { Box, type BoxProps } from '../layout/Box';
import { Flex } from '../layout/Flex';
import { BodyText, HeaderText } from '../text/texts';

/** What all message surfaces take. */
export interface MessageProps extends Omit<BoxProps, 'title' | 'action'> {
  title?: string;
  /** Chooses the colours and the icon; an unknown one is drawn as neutral, without an icon. */
  intent?: Intent | (string & {});
  /** In place of the intent's icon. */
  icon?: ReactNode;
  hideIcon?: boolean;
}

const size = { width: 20, height: 20 };
const information = <FeedbackInformationCircle {...size} />;
const warning = <FeedbackWarningDiamond {...size} />;
const statusIcons = new Map<string, ReactNode>([
  ['positive', <GeneralTickCircle key="icon" {...size} />],
  ['important', <FeedbackErrorHexagon key="icon" {...size} />],
  ['info', information],
  ['neutral', information],
  ['verification', information],
  ['alert', warning],
  ['insight', warning],
]);

interface MessageIconProps extends Pick<MessageProps, 'intent' | 'icon' | 'hideIcon'> {
  color: ColorToken;
}

/** Level with the first line of the text. */
export function MessageIcon({ intent = 'neutral', icon, hideIcon, color }: MessageIconProps) {
  const shown = icon ?? statusIcons.get(intent);
  if (hideIcon || !shown) return null;
  return (
    <Box color={color} flexShrink={0}>
      {shown}
    </Box>
  );
}

interface MessageTextProps {
  title: string | undefined;
  color: ColorToken;
  children: ReactNode;
}

/** The title runs into the text. */
export const MessageText = ({ title, color, children }: MessageTextProps) => (
  <BodyText flex={1} minWidth={0} color={color}>
    {title && (
      <BodyText strong mr="space1">
        {title}
      </BodyText>
    )}
    {children}
  </BodyText>
);

/** A text is drawn as one, an element as it is. */
export const actionContent = (action: ReactNode) =>
  typeof action === 'string' ? <HeaderText size="sm">{action}</HeaderText> : action;

/** Icon, text and what else there is, in one line. */
export const MessageRow = (props: BoxProps) => <Flex align="start" gap="space3" width="100%" {...props} />;
