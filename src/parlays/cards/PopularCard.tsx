import { use } from 'react';
import { RouteNames } from '#/config/routes/routeNames';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { LinearGradient } from '#/design-system/sportsbook/layout/LinearGradient';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useNavigation } from '#/navigation/router/useNavigation';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';
import { ParlaysModule } from '../popular/parlaysModule';
import { getInfluencerGradient } from '../popular/popularCardParts';
import { usePopularBet } from '../popular/usePopularBet';
import { AddToBetslipButton } from './AddToBetslipButton';
import { CardHeader } from './CardHeader';
import {
  BUTTON_HEIGHT,
  type CardPlacement,
  EDIT_BUTTON_WIDTH,
  getShownNarrative,
  getSpaceAroundCard,
  heightOfCardRow,
  MAX_SELECTIONS_ON_HORIZONTAL_VIEW,
  MORE_LEGS_BUTTON_HEIGHT,
  NARRATIVE_HEIGHT,
  SPACE_AROUND_CARD,
} from './cardHeights';
import { CardLegs } from './CardLegs';
import { FlameTagCounter } from './FlameTagCounter';

interface PopularCardProps extends Partial<CardPlacement> {
  card: BettingOpportunity;
  /** From 1, as analytics counts. */
  position: number;
}

const gradients = {
  PARLAY: 'parlayHubPopularParlay',
  SGP: 'parlayHubPopularSGP',
  SGP_PLUS: 'parlayHubPopularSGPP',
} as const;

const leftToRight = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };
const downwards = { start: { x: 0, y: 0 }, end: { x: 0, y: 0.7 } };

function gradientOf(card: BettingOpportunity) {
  const ofPartner = card.type === 'SGP_PLUS' ? undefined : getInfluencerGradient(card.influencerCard);
  return ofPartner ? { colors: ofPartner, ...downwards } : { colors: gradients[card.type], ...leftToRight };
}

const withoutMargins = { marginLeft: 0, marginRight: 0, marginTop: 0, marginBottom: 0 };

/** A ready-made bet with its legs, as high as `heightOfCardRow()` says. */
export function PopularCard({
  card,
  position,
  isFirstItem = false,
  isLastItem = false,
  isHorizontallyDisplayed = false,
  isUnderItsEvent = false,
}: PopularCardProps) {
  const { navigate } = useNavigation();
  const module = use(ParlaysModule);
  const narrative = card.type === 'SGP_PLUS' ? undefined : getShownNarrative(card.type, card.narrative);
  // Analytics hears of the story that the customer sees.
  const told = card.type === 'SGP_PLUS' ? card : { ...card, narrative };
  const { displayOdds, toWin, isHighlighted, isOffSale, toggle, edit, openEvent } = usePopularBet(told, position);
  const placement = { isFirstItem, isLastItem, isHorizontallyDisplayed, isUnderItsEvent };
  const height = heightOfCardRow(card, placement) - getSpaceAroundCard(placement);
  const hidden = isHorizontallyDisplayed ? card.selections.length - MAX_SELECTIONS_ON_HORIZONTAL_VIEW : 0;
  return (
    <Column
      grow
      paddingTop={isFirstItem || isHorizontallyDisplayed ? SPACE_AROUND_CARD : 0}
      paddingBottom={SPACE_AROUND_CARD}
      paddingX={isHorizontallyDisplayed ? 0 : 'screenEdge'}
      backgroundColor="content"
      borderBottomWidth={isLastItem ? 1 : 0}
      borderColor="internal"
    >
      <LinearGradient
        {...gradientOf(card)}
        grow
        minHeight={height}
        borderRadius="bottomSheet"
        paddingX="smaller"
        paddingBottom="smaller"
      >
        <CardHeader card={card} isUnderItsEvent={isUnderItsEvent} openEvent={openEvent} />
        <Column
          fill
          contentDistribution="space-between"
          paddingX="siblingSpace"
          paddingBottom="siblingSpace"
          backgroundColor="content"
          borderRadius="bottomSheetInner"
        >
          <Column>
            {narrative && (
              <Column height={NARRATIVE_HEIGHT} contentPosition="center">
                <Text fontSize="smallcopy" numberOfLines={2}>
                  {narrative}
                </Text>
              </Column>
            )}
            <CardLegs card={card} isShortened={isHorizontallyDisplayed} openEvent={openEvent} />
            {hidden > 0 && (
              <Button
                {...withoutMargins}
                type="naked"
                height={MORE_LEGS_BUTTON_HEIGHT}
                text={QVLocalisedString(
                  {
                    quantity: hidden,
                    one: 'bettingOpportunity.viewMoreLegs.link.one',
                    other: 'bettingOpportunity.viewMoreLegs.link.other',
                  },
                  { legCount: hidden },
                )}
                onInteraction={() =>
                  navigate(RouteNames.BETTING_OPPORTUNITIES_MORE_LEGS_MODAL, {
                    card,
                    position,
                    isUnderItsEvent,
                    module,
                  })
                }
              />
            )}
          </Column>
          <Column gap="siblingSpace">
            {!card.isManuallyCreated && (
              <FlameTagCounter placedCount={card.placedCount ?? 0} isPopular={card.isPopular} />
            )}
            <Row height={BUTTON_HEIGHT} gap="siblingSpace">
              {edit && (
                <Button
                  {...withoutMargins}
                  type="secondary"
                  width={EDIT_BUTTON_WIDTH}
                  height={BUTTON_HEIGHT}
                  paddingX={0}
                  text={QVLocalisedString('bettingOpportunity.edit.title')}
                  accessibilityLabel={QVLocalisedString('bettingOpportunity.edit.accessibilityLabel')}
                  onInteraction={edit}
                />
              )}
              <AddToBetslipButton
                {...(!isOffSale && { odds: displayOdds, toWin })}
                isAdded={isHighlighted}
                disabled={isOffSale}
                addToBetslipInteraction={toggle}
              />
            </Row>
          </Column>
        </Column>
      </LinearGradient>
    </Column>
  );
}
