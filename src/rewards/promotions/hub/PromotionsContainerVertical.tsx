import { useState } from 'react';
import { EventNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { getLoginStatus } from '#/config/session/sessionSelectors';
import { PageFailed } from '#/design-system/shared/page/PageFailed';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { useStateSelector } from '#/store/useStateSelector';
import { PROMO_COLUMN_WIDTH } from '../promotionSizes';
import { PromoHubCard } from './PromoHubCard';
import { PromotionsScreenEmptyState } from './PromotionsScreenEmptyState';
import { useContainerPromotions } from './useContainerPromotions';
import { YourPromotionsHeader } from './YourPromotionsHeader';

/** The offers of a container below each other, a page at a time. */
export function PromotionsContainerVertical({ pphContainer }: { pphContainer: string }) {
  const { analytics } = useDependencies();
  // A log-in or its end begins the list anew.
  const loginStatus = useStateSelector(getLoginStatus);
  const [{ page, of }, setShown] = useState({ page: 1, of: loginStatus });
  if (of !== loginStatus) setShown({ page: 1, of: loginStatus });

  const { promoCodes, total, isLoading, isErrored, retry } = useContainerPromotions(pphContainer, page);
  if (isErrored) return <PageFailed onRetry={retry} />;
  if (promoCodes.length === 0) return isLoading ? <MarketListSkeleton /> : <PromotionsScreenEmptyState />;

  function loadMore() {
    setShown({ page: page + 1, of });
    analytics.log(EventNames.PROMO_HUB_EXPANDED, { module: ModuleNames.PROMO_HUB_HOME });
  }
  return (
    <Column width="100%" maxWidth={PROMO_COLUMN_WIDTH} alignSelf="center" padding="screenEdge" gap="base">
      <YourPromotionsHeader />
      {promoCodes.map((promoCode, index) => (
        <PromoHubCard
          key={promoCode}
          promoCode={promoCode}
          position={index + 1}
          totalItems={promoCodes.length}
          module={pphContainer}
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
