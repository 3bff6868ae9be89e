/*
 * Shows a container's offers as a grid in the browser and as one column elsewhere, with a button
 * that asks for the next page. The page and the login status it belongs to are one piece of state;
 * the page goes through useContainerPromotions, whose result feeds both PromotionsSection and the
 * cards. PromotionsSection may put a message in place of everything drawn here, so the skeletons
 * and the button are seen only when it lets its children through.
 */
import { type ReactNode, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { EventNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isWeb } from '#/config/platform/platformChecks';
import { getLoginStatus } from '#/config/session/sessionSelectors';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { useStateSelector } from '#/store/useStateSelector';
import { PROMO_COLUMN_WIDTH } from '../promotionSizes';
import { PromoHubCard } from './PromoHubCard';
import { PromoHubCardSkeleton } from './PromoHubCardSkeleton';
import { PromotionsSection } from './PromotionsSection';
import { useContainerPromotions } from './useContainerPromotions';

/** As many columns as there is room for. The platform's types know no grids. */
const grid = { display: 'grid', gridTemplateColumns: 'repeat(auto-fill, minmax(min(340px, 100%), 1fr))' } as object;
/**
 * Fills a narrow screen, and on a wider one stops at the greatest width and stands in the middle.
 */
const column: ViewStyle = { width: '100%', maxWidth: PROMO_COLUMN_WIDTH, alignSelf: 'center' };

/** Offers below each other; in a wide browser window side by side, too. */
function PromoHubCardList({ children }: { children: ReactNode }) {
  const { spacing } = useStyleTheme();
  // One value serves as padding and gap, so cards are as far from the edge as from each other.
  const space = isWeb ? spacing.base : spacing.screenEdge;
  return <View style={[isWeb ? grid : column, { padding: space, gap: space }]}>{children}</View>;
}

/** The offers of a container below each other, a page at a time. */
export function PromotionsContainerVertical({ pphContainer }: { pphContainer: string }) {
  const { analytics } = useDependencies();
  // A log-in or its end begins the list anew.
  const loginStatus = useStateSelector(getLoginStatus);
  const [{ page, of }, setShown] = useState({ page: 1, of: loginStatus });
  // Resets the page during rendering, so the request below is not left with a page from the
  // earlier login status. It runs once per change, as the new state already matches.
  if (of !== loginStatus) setShown({ page: 1, of: loginStatus });

  const container = useContainerPromotions(pphContainer, page);
  const { promoCodes, total, isLoading } = container;
  // With 2 of 4 offers loaded there is more to fetch, with 4 of 4 there is not. While nothing is
  // loaded this is false, which keeps the button from standing below the skeletons.
  const hasMore = promoCodes.length > 1 && promoCodes.length < total;

  function loadMore() {
    // The cards stay in place meanwhile, since they come from the store and not from this state.
    setShown({ page: page + 1, of });
    analytics.log(EventNames.PROMO_HUB_EXPANDED, { module: ModuleNames.PROMO_HUB_HOME });
  }
  return (
    <PromotionsSection {...container}>
      <PromoHubCardList>
        {promoCodes.length === 0 && [0, 1, 2].map((card) => <PromoHubCardSkeleton key={card} />)}
        {promoCodes.map((promoCode, index) => (
          <PromoHubCard
            key={promoCode}
            promoCode={promoCode}
            position={index + 1}
            totalItems={promoCodes.length}
            module={pphContainer}
          />
        ))}
      </PromoHubCardList>
      {hasMore && (
        <Box alignSelf="center" paddingTop={isLoading ? 'small' : 0} paddingBottom="small">
          {isLoading ? (
            <ProgressView />
          ) : (
            <Button
              type="secondary"
              text={QVLocalisedString('generosity.promotionsHub.loadMore')}
              onInteraction={loadMore}
            />
          )}
        </Box>
      )}
    </PromotionsSection>
  );
}
