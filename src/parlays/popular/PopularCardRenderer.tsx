import { use } from 'react';
import { EventNames } from '#/analytics';
import { PopularCard } from '#/content-components/tiles/PopularCard';
import { roomForText } from '#/config/theme/textScale';
import { useCardWidthInRow } from '#/design-system/sportsbook/display/useCardWidthInRow';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';
import { useStateSelector } from '#/store/useStateSelector';
import { getSummaryLegs, mapMarketsAndSelections } from './popularCardParts';
import { PARLAY_CARD_HEIGHT, PARLAY_CARD_WIDTH } from './parlayCardSize';
import { ParlaysModule } from './parlaysModule';
import { SaveCardButton } from './SaveCardButton';
import { usePopularCard } from './usePopularCard';

/** A narrower card has no room for the way to its editor: that is in the sheet with all legs. */
const WIDTH_WITH_EDITOR = roomForText(250);

interface PopularCardRendererProps {
  bo: BettingOpportunity;
  position: number;
  /** A card that stands alone takes the whole width. */
  isAlone: boolean;
  onViewAllLegs(): void;
}

export function PopularCardRenderer({ bo, position, isAlone, onViewAllLegs }: PopularCardRendererProps) {
  const { analytics } = useDependencies();
  const cardWidth = useCardWidthInRow(PARLAY_CARD_WIDTH);
  const module = use(ParlaysModule);
  const { model, eventLabel } = usePopularCard(bo, position);
  const eventTypeId = bo.type === 'SGP' ? bo.eventTypeId : undefined;
  const sport = useStateSelector((state) => state.static.eventTypes[eventTypeId ?? '']?.mappedName);
  const legs = getSummaryLegs(model.legs, Boolean(model.narrative), Boolean(model.eventName));
  const hidesLegs = legs.length < model.legs.length;
  function viewAllLegs() {
    analytics.log(EventNames.PARLAY_HUB_LEGS_EXPANDED, {
      eventLabel,
      module,
      ...(bo.type === 'SGP' && { eventId: bo.eventId, sport, competition: bo.competitionName }),
    });
    onViewAllLegs();
  }
  return (
    <PopularCard
      {...model}
      onPressEdit={cardWidth < WIDTH_WITH_EDITOR ? undefined : model.onPressEdit}
      bookmark={<SaveCardButton card={bo} />}
      width={isAlone ? '100%' : cardWidth}
      height={PARLAY_CARD_HEIGHT}
      legs={legs}
      showViewAllLegsConnectorDots={hidesLegs}
      viewAllLegsText={
        hidesLegs
          ? QVLocalisedString('bettingOpportunities.viewXLegs', { numOfLegs: mapMarketsAndSelections(bo).length })
          : QVLocalisedString('bettingOpportunities.viewMoreDetails')
      }
      onPressViewAllLegs={viewAllLegs}
    />
  );
}
