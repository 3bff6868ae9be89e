/*
 * Shows one container's offers in a centred column and lets the customer ask for further pages.
 * The page number goes to useGetPromotions, while the offers and their total are read back from
 * the store by container id. Until the store has offers, a failure, a wait or an empty result
 * takes the whole place; once it has some, the list stays and the foot of it shows a button or
 * progress.
 */
import { useState } from 'react';
import { EventNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { getLoginStatus } from '#/config/session/sessionSelectors';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { PageFailed } from '#/design-system/shared/page/PageFailed';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { useStateSelector } from '#/store/useStateSelector';
import { selectPromotionIdsForContainer, selectTotalPromotionsForContainer } from '../../model/promotionSelectors';
import { PromoCard } from '../carousel/PromoCard';
import { PROMO_COLUMN_WIDTH } from '../promotionSizes';
import { useGetPromotions } from '../feed/useGetPromotions';

/** The offers of a container below each other, a page at a time. */
export function PromotionsContainer({ containerId }: { containerId: string }) {
  const { analytics } = useDependencies();
  // A log-in or its end begins the list anew.
  const loginStatus = useStateSelector(getLoginStatus);
  // The page is kept together with the login status it was reached under, so a page from an
  // earlier status can be told apart.
  const [{ page, of }, setShown] = useState({ page: 1, of: loginStatus });
  // Setting state while rendering makes React render again at once, before the children are drawn
  // with the old page. The new state holds the current status, so the condition is false on the
  // second pass and there is no loop.
  if (of !== loginStatus) setShown({ page: 1, of: loginStatus });

  // State holds the array so that its identity is the same on each render; a literal in the call
  // below would be a new array every time.
  const [containers] = useState([containerId]);
  const { isLoading, isErrored, isPending, makeManualRequest } = useGetPromotions(containers, false, false, page);
  const promoCodes = useStateSelector((state) => selectPromotionIdsForContainer(state, containerId));
  const total = useStateSelector((state) => selectTotalPromotionsForContainer(state, containerId));
  if (promoCodes.length === 0) {
    // The failure is asked about first, so a retry is offered even if a loading flag is set as
    // well.
    if (isErrored) return <PageFailed onRetry={() => void makeManualRequest()} />;
    if (isLoading || isPending) return <MarketListSkeleton />;
    return (
      <ScreenEmptyState
        icon="emptyStateCoupons"
        titleCopy="emptyState.emptyTabState.title"
        subtitleCopy="emptyState.emptyTabState.subtitle"
      />
    );
  }
  function loadMore() {
    // The status is carried over unchanged; only the page moves, so the check above does not reset
    // it.
    setShown({ page: page + 1, of });
    analytics.log(EventNames.PROMO_HUB_EXPANDED, { module: ModuleNames.PROMO_HUB_HOME });
  }
  return (
    <Column width="100%" maxWidth={PROMO_COLUMN_WIDTH} alignSelf="center" padding="screenEdge" gap="base">
      <Column gap="smallest">
        <Text fontSize="title" fontVariation="bold" color="heading" accessibilityRole="header">
          {QVLocalisedString('generosity.promotionsHub.yourPromotions')}
        </Text>
        <Text color="subCopy">{QVLocalisedString('generosity.promotionsHub.cta')}</Text>
      </Column>
      {promoCodes.map((promoCode, index) => (
        <PromoCard
          key={promoCode}
          promoCode={promoCode}
          position={index + 1}
          totalItems={promoCodes.length}
          module={containerId}
          isWide
        />
      ))}
      {promoCodes.length < total &&
        (isLoading ? (
          <ProgressView />
        ) : (
          <Button
            type="secondary"
            alignSelf="center"
            text={QVLocalisedString('generosity.promotionsHub.loadMore')}
            onInteraction={loadMore}
          />
        ))}
    </Column>
  );
}
