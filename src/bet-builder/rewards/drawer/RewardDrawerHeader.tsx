/*
 * Shows the bet at the top of the drawer, once for the eye and once for screen readers. The
 * choices, the odds and the event details are gathered first and go into both the spoken label of
 * the first row and the visible texts. The kind of bet decides the layout: a bet on one game also
 * shows that game and its time, and a same game parlay adds its tag, a fixed title and the boosted
 * odds.
 */
import { GameAndTime } from '#/betslip/betCell/GameAndTime';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { SGPTag } from '#/markets/rows/footers/SGPTag';
import type { OddsRecord } from '#/services/documents/odds';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useGetEventDetails } from '../../betslip/useGetEventDetails';
import { type BetCombination, BetId, type ObpBetKey } from '../../model/bets/betIds';
import { getChoicesFromBetCombination } from '../../model/selectors/betslipSelectors';
import { BetslipOdds } from '../../odds/BetslipOdds';
import { getOddsDisplay, getWholeOdds } from '../../odds/getOddsDisplay';

/**
 * These are the last parts of the copy keys for the spoken label. Each kind of bet that reaches
 * the header needs an entry, or its key would end in "undefined".
 */
const spokenKinds = {
  [BetId.OBP_SINGLE]: 'singleLabel',
  [BetId.OBP_PARLAY]: 'parlayLabel',
  [BetId.OBP_SAME_GAME]: 'sgpLabel',
  [BetId.OBP_SAME_GAME_MULTI]: 'sgpLabel',
} as const;

interface RewardDrawerHeaderProps {
  betKey: ObpBetKey;
  bet: BetCombination;
  /** With the boost that is tried on a same game parlay. */
  boostedOdds?: OddsRecord;
}

/** The bet that the rewards are for: what is on it, its game and its price. */
export function RewardDrawerHeader({ betKey: { id }, bet, boostedOdds }: RewardDrawerHeaderProps) {
  const displayType = useStateSelector(getCurrentDisplayOddsType);
  const choices = useStateSelector((state) => getChoicesFromBetCombination(state, bet));
  const [choice, ...others] = choices;
  const isOfOneGame = id === BetId.OBP_SINGLE || id === BetId.OBP_SAME_GAME;
  // A bet over several games has no one event to show, so the event of its first choice isn't used
  // even though there is one.
  const eventId = isOfOneGame ? String(choice?.sportexEventId ?? '') : '';
  // Hooks can't be called conditionally, so this runs for bets over several games as well; their
  // game row is left out further down.
  const game = useGetEventDetails([eventId])[eventId];
  const oddsDisplay = getOddsDisplay(bet, displayType);
  // One choice is named by its own description and several by their number: three choices give the
  // text with amount 3. An empty list also takes the second way, with amount 0.
  const description =
    choice && others.length === 0
      ? (choice.description ?? '')
      : QVLocalisedString('generosity.BONUS_BET.betslip.selections', { amount: choices.length });
  // This is narrower than isOfOneGame: a single has one game too, but its description is the title
  // and a boostedOdds passed for it isn't shown.
  const isSameGameParlay = id === BetId.OBP_SAME_GAME;
  // The defaults keep the label and the game row filled with strings while no details of the game
  // are found.
  const { eventName = '', formattedEventTime: eventTime = '' } = game ?? {};
  return (
    <Column gap="smaller">
      <Row
        accessible
        accessibilityRole="header"
        accessibilityLabel={QVLocalisedString(`obp.accessibility.rewards.${spokenKinds[id]}`, {
          description,
          oddsDisplay,
          eventName,
          eventTime,
        })}
        alignChildren="center"
        gap="siblingSpace"
      >
        {isSameGameParlay && <SGPTag isBet />}
        <Text fill fontSize="subheading" fontVariation="bold" color="heading" numberOfLines={2}>
          {isSameGameParlay ? QVLocalisedString('betSlipContainer.sameGameParlay.details.title') : description}
        </Text>
        <BetslipOdds
          oddsDisplayValue={oddsDisplay}
          oddsChange={bet.oddsChange}
          boostedOddsDisplayValue={isSameGameParlay ? getWholeOdds(boostedOdds, displayType) : undefined}
        />
      </Row>
      {isOfOneGame && (
        // The row above says all of it.
        <Column gap="smaller" aria-hidden>
          {isSameGameParlay && (
            <Text fontSize="subtitle" fontVariation="condensed" textTransform="uppercase" color="subCopy">
              {description}
            </Text>
          )}
          <GameAndTime isLive={game?.isLive ?? false} game={eventName} gameColor="copy" time={eventTime} />
        </Column>
      )}
    </Column>
  );
}
