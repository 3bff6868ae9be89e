import { BetTitle } from '#/betslip/betCell/BetTitle';
import { useIsRoomShort } from '#/design-system/sheets/useKeyboardHeight';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { BetFee } from '../betslip/amounts/BetFee';
import { BonusFunds } from '../betslip/BonusFunds';
import { BetPrice } from '../betslip/legs/BetPrice';
import { betVariants } from '../betslip/legs/betVariants';
import { useGetEventDetails } from '../betslip/useGetEventDetails';
import { type BetCombination, BetId, getBetIdFromBet, type ObpBetKey } from '../model/bets/betIds';
import { getChoicesFromBetCombination, getIsFastBetFocused } from '../model/selectors/betslipSelectors';
import { getIsAnySelectionInError } from '../model/selectors/mainBetSelectors';
import { Rewards } from '../rewards/Rewards';
import { FastBetActions } from './FastBetActions';

/** What the bet is on, as far as a line holds it, and its price: the betslip has all of it. */
function MainBetHead({ bet }: { bet: BetCombination }) {
  const choices = useStateSelector((state: RootState) => getChoicesFromBetCombination(state, bet));
  const events = useGetEventDetails([...new Set(choices.map(({ sportexEventId }) => String(sportexEventId)))]);
  const names = choices.map(({ description }) => description).join(', ');
  const games = Object.values(events)
    .flatMap((event) => event?.eventName || [])
    .join(', ');
  const betId = getBetIdFromBet(bet);
  return (
    <Row alignChildren="start" gap="small">
      <Column fill>
        {betId === undefined || betId === BetId.OBP_SINGLE ? (
          <Text fontVariation="bold" numberOfLines={2}>
            {names}
          </Text>
        ) : (
          <BetTitle variant={betVariants[betId]} legCount={choices.length} showsLegCount />
        )}
        <Text fontSize="smallcopy" color="subCopy" numberOfLines={1}>
          {betId === BetId.OBP_SINGLE ? games : names}
        </Text>
      </Column>
      <BetPrice bet={bet} />
    </Row>
  );
}

interface OBPFastBetBodyProps {
  bet: BetCombination;
  betKey: ObpBetKey;
}

/** The bet of all selections, ready to be wagered on and placed. */
export function OBPFastBetBody({ bet, betKey }: OBPFastBetBodyProps) {
  const isStopped = useStateSelector(getIsAnySelectionInError);
  const isBeingWritten = useStateSelector(getIsFastBetFocused);
  // On a small phone, the keyboard leaves the bet room for its name, its price and the amount.
  const hasRoomForFieldOnly = useIsRoomShort() && isBeingWritten;
  return (
    <Column>
      <Column gap="siblingSpace" paddingX="screenEdge">
        <MainBetHead bet={bet} />
        {/* Where no amount is taken, a bonus bet would bring one along. */}
        {!isStopped && !hasRoomForFieldOnly && <Rewards betKey={betKey} />}
      </Column>
      <BonusFunds isFastBet />
      <FastBetActions betKey={betKey} />
      {!isStopped && (
        <Column paddingX="screenEdge">
          <BetFee bet={bet} betKey={betKey} />
        </Column>
      )}
    </Column>
  );
}
