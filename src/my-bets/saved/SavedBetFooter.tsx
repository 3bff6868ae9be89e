import type { ReactNode } from 'react';
import { SportsbookThemeMode } from '#/config/theme/sportsbook/SportsbookThemeMode';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { corePalette as core } from '#/config/theme/tokens/corePalette';
import { BottomShadowCell } from '#/design-system/sportsbook/cards/shadowCells';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { colorRGB } from '#/design-system/styles/ColorRGB';

/** The foot of a saved bet's card, with its buttons side by side. */
export function SavedBetFooter({ children }: { children: ReactNode }) {
  const isDark = useStyleTheme().type === SportsbookThemeMode.DARK;
  return (
    <BottomShadowCell
      marginX="screenEdgeHalf"
      backgroundColor="cardHighlight"
      borderTopWidth={1}
      padding="siblingSpace"
      overflow="hidden"
    >
      <Column absolute top={0} right={0}>
        <Icon
          name="myBetsFooterLogo"
          width={154}
          height={323}
          fill={colorRGB(isDark ? core.coreWhiteTint005 : core.coreGreyL3)}
        />
      </Column>
      <Row gap="siblingSpace">{children}</Row>
    </BottomShadowCell>
  );
}
