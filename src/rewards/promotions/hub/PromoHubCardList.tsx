import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { isWeb } from '#/config/platform/platformChecks';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { PROMO_COLUMN_WIDTH } from '../promotionSizes';

/** As many columns as there is room for. The platform's types know no grids. */
const grid = { display: 'grid', gridTemplateColumns: 'repeat(auto-fill, minmax(min(340px, 100%), 1fr))' } as object;
const column: ViewStyle = { width: '100%', maxWidth: PROMO_COLUMN_WIDTH, alignSelf: 'center' };

/** Offers below each other; in a wide browser window side by side, too. */
export function PromoHubCardList({ children }: { children: ReactNode }) {
  const { spacing } = useStyleTheme();
  return <View style={[isWeb ? grid : column, { padding: spacing.screenEdge, gap: spacing.base }]}>{children}</View>;
}
