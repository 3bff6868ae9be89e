import type { ReactNode } from 'react';
import type { ColorToken } from '#/config/theme/tokens/themeTypes';
import { Box } from '../layout/Box';
import { useTheme } from '../TalvoraProvider';
import { getIcon } from './getIcon';
import type { MessageProps } from './messageProps';

interface MessageIconProps extends Pick<MessageProps, 'intent' | 'icon' | 'hideIcon'> {
  color: ColorToken;
}

/** Level with the first line of the text. A caller's own icon takes the message's colour unless it brings one. */
export function MessageIcon({ intent = 'neutral', icon, hideIcon, color }: MessageIconProps) {
  const { colors, lineHeights } = useTheme();
  const shown: ReactNode = hideIcon ? null : (icon ?? getIcon(intent, colors[color]));
  return (
    shown && (
      <Box color={color} height={lineHeights.bodyMediumRegular} justifyContent="center">
        {shown}
      </Box>
    )
  );
}
