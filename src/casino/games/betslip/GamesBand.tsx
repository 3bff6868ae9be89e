import type { ReactNode } from 'react';
import { roomForText } from '#/config/theme/textScale';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box, HeaderText, Touchable } from '#/design-system/talvora';

export const GAME_HEIGHT = 113;
const HEADER_HEIGHT = roomForText(44);
const PADDING_BOTTOM = 12;
/** The same while the games load. */
const BETSLIP_GAME_COMPONENT_HEIGHT = HEADER_HEIGHT + GAME_HEIGHT + PADDING_BOTTOM;
const THUMB = 44;

export const GamesBand = ({ children }: { children: ReactNode }) => (
  <Box
    bg="backgroundSurface"
    borderColor="borderDefault"
    borderTopWidth="borderWidthDefault"
    borderBottomWidth="borderWidthDefault"
    minHeight={BETSLIP_GAME_COMPONENT_HEIGHT}
  >
    {children}
  </Box>
);

interface GamesHeaderProps {
  title: string;
  closeIconSize: number;
  handleCloseIcon(): void;
}

export const GamesHeader = ({ title, closeIconSize, handleCloseIcon }: GamesHeaderProps) => (
  <Box flexDirection="row" alignItems="center" justifyContent="space-between" height={HEADER_HEIGHT} px="space4">
    <HeaderText size="md" color="contentDefault" accessibilityRole="header">
      {title}
    </HeaderText>
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={QVLocalisedString('casinoGames.betslip.close')}
      hitSlop={THUMB / 2 - closeIconSize}
      mr={-closeIconSize / 2}
      onPress={handleCloseIcon}
    >
      {/* The cross fills half of its drawing. */}
      <Icon name="cross" size={closeIconSize * 2} />
    </Touchable>
  </Box>
);
