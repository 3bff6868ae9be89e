import type { ReactNode } from 'react';
import { EventCategories, EventNames, ModuleNames } from '#/analytics';
import { EventLabel } from '#/analytics/catalogue/vocabulary';
import { FoldedSection } from '#/content-components/headers/FoldedSection';
import { useWhenSeen } from '#/analytics/screens/useWhenSeen';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { BO_POPULAR_PARLAY_ID, BO_POPULAR_SGP_ID } from '#/markets/list/useToggleHeaderIdExpansion';
import { SGPTag } from '#/markets/rows/footers/SGPTag';
import { getCustomPage } from '#/pages/model/customPageContentSlice';
import { BettingOpportunityType } from '#/services/opportunities/vocabulary';
import { useStateSelector } from '#/store/useStateSelector';
import { drawCardInRow, drawCardUnderEvent } from '../cards/drawCardInRow';
import { HubLink, ParlayRow } from './ParlayRow';
import { ParlaysModule } from './parlaysModule';
import { useGetBettingOpportunities } from './useGetBettingOpportunities';

const { SGP, PARLAY } = BettingOpportunityType;

interface FoldedParlaysProps {
  /** Of the game whose page they stand on. There they are a press away: they stand ahead of its markets. */
  eventId?: number;
  Loading?: ReactNode;
}

/** Ready-made bets under a line that folds them away. The likeliest one tells what they are; it is an ordinary parlay. */
export function FoldedParlays({ eventId, Loading }: FoldedParlaysProps) {
  const { analytics } = useDependencies();
  const { data, isErrored, isLoading, makeManualRequest } = useGetBettingOpportunities({ eventId });
  const isOnEventPage = eventId !== undefined;
  const cards = data?.bettingOpportunities ?? [];
  // On a game's page their line is there from the start: what stands below it keeps its place.
  const kind = !data && !isErrored && isOnEventPage ? SGP : cards[0]?.type;
  const isSameGame = kind === SGP;
  const isShown = isSameGame || kind === PARLAY;
  const headerId = isSameGame ? BO_POPULAR_SGP_ID : BO_POPULAR_PARLAY_ID;
  const startsOpenAtHome = useStateSelector(
    ({ cache }) => getCustomPage(cache.customPageContent, 'homepage')?.initialCouponExpandedStates[headerId] ?? true,
  );
  useWhenSeen((cards.length > 0 && isShown) || undefined, () =>
    analytics.log(isSameGame ? EventNames.SGP_MODULE_VIEWED : EventNames.PARLAY_MODULE_VIEWED, {
      eventCategory: EventCategories.COUPON,
      module: ModuleNames.TRENDING_MODULE,
      eventLabel: !isSameGame
        ? EventLabel.POPULAR_PARLAY
        : isOnEventPage
          ? EventLabel.EVENT_POPULAR_SGP
          : EventLabel.POPULAR_SGP,
    }),
  );
  if (!data && isLoading && !isOnEventPage) return Loading;
  if (!isShown) return null;
  const hubLink = <HubLink text={QVLocalisedString('popularParlays.quickLink.title')} />;
  return (
    <ParlaysModule value={isOnEventPage ? ModuleNames.EVENT_PAGE : ModuleNames.HOMEPAGE}>
      <FoldedSection
        {...(isSameGame
          ? {
              title: QVLocalisedString('popularSGP.title'),
              label: QVLocalisedString('popularSGP.accessibility.parleyHeaderLabel'),
              tag: (
                <Row height={17}>
                  <SGPTag marginRight="smaller" />
                </Row>
              ),
            }
          : {
              title: QVLocalisedString('popularParlays.title'),
              titleSize: 'subheading',
              label: QVLocalisedString('popularParlays.accessibility.parlayHeaderLabel'),
            })}
        startsOpen={!isOnEventPage && startsOpenAtHome}
        hasRuledTitle={!isOnEventPage}
      >
        <ParlayRow
          cards={cards}
          draw={isOnEventPage ? drawCardUnderEvent : drawCardInRow}
          makeManualRequest={makeManualRequest}
        />
        {isOnEventPage && hubLink}
      </FoldedSection>
      {!isOnEventPage && hubLink}
    </ParlaysModule>
  );
}
