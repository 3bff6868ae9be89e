import { labelCase } from '#/config/theme/labelCase';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { getRunnerId } from '#/store/core/getRunnerId';
import { type BetKey, BetStateId } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { BetSlipRunnerDetails } from '../betCell/BetSlipRunnerDetails';
import { CashoutMark } from '../betCell/CashoutMark';
import { RunnerTitle } from '../betCell/RunnerTitle';
import { BetFee } from '../fees/BetFee';
import { getHasCashoutFromBetKey } from '../model/selectors/betKeySelectors';
import { getBetFromBetKey } from '../model/selectors/betLookup';
import { getSingleFastBetMarketName } from '../model/selectors/fastBetSelectors';
import { getGameOfUnnamed, getSelectionNames } from '../model/selectors/selectionNames';
import { createFastBetButton } from '../placeButton/createFastBetButton';
import { BonusFundsSwitch } from '../rewards/bonusFunds/BonusFundsSwitch';
import { Rewards } from '../rewards/Rewards';
import { RunnerOdds } from '../screen/selection/RunnerOdds';
import { FastBetActions } from './FastBetActions';

/** The selections that the price is for, as far as a line holds them: the betslip has them all. */
const FastBetLegs = ({ betKey }: { betKey: BetKey }) => (
  <Text fontSize="smallcopy" color="subCopy" numberOfLines={1}>
    {useStateSelector((state) => {
      const { legs = [], missingSelections = [] } = getBetFromBetKey(betKey)(state) ?? {};
      return getSelectionNames(
        legs.filter((leg) => !missingSelections.includes(getRunnerId(leg))),
        state,
      );
    })}
  </Text>
);

type SingleKey = Extract<BetKey, { id: typeof BetStateId.SINGLE }>;

function SingleHead({ betKey }: { betKey: SingleKey }) {
  const leg = useStateSelector((state) => getBetFromBetKey(betKey)(state)?.legs[0]);
  const marketName = useStateSelector(getSingleFastBetMarketName(betKey));
  const game = useStateSelector((state) => leg && getGameOfUnnamed(leg, state));
  const hasCashout = useStateSelector(getHasCashoutFromBetKey(betKey));
  return (
    <Row alignChildren="start" gap="large">
      <Column fill gap="smallest">
        {leg && <RunnerTitle marketId={leg.marketId} selectionId={leg.selectionId} />}
        <Row alignChildren="center" gap="smaller">
          <Text
            shrink
            fontSize="subtitle"
            fontVariation="condensed"
            textTransform={labelCase}
            color="subCopy"
            numberOfLines={1}
          >
            {[marketName, game].filter(Boolean).join(' · ')}
          </Text>
          {hasCashout && <CashoutMark />}
        </Row>
      </Column>
      <RunnerOdds marketSelectionId={betKey.marketSelectionId} showsBoost />
    </Row>
  );
}

const MultipleHead = ({ betKey }: { betKey: BetKey }) => (
  <Column gap="siblingSpace">
    <BetSlipRunnerDetails betKey={betKey} isSteady />
    <FastBetLegs betKey={betKey} />
  </Column>
);

/** One bet of the closed betslip, ready to be wagered on and placed. */
export function FastBetBody({ betKey, isStopped }: { betKey: BetKey; isStopped: boolean }) {
  const getButton = createFastBetButton(betKey);
  return (
    <Column paddingBottom="siblingSpace">
      <Column paddingX="screenEdge" paddingBottom="smaller" gap="siblingSpace">
        {betKey.id === BetStateId.SINGLE ? <SingleHead betKey={betKey} /> : <MultipleHead betKey={betKey} />}
        {/* Where no amount is taken, a bonus bet would bring one along. */}
        {!isStopped && <Rewards betKey={betKey} />}
      </Column>
      <BonusFundsSwitch isFastBet notice={useStateSelector((state) => getButton(state).charge)} />
      <FastBetActions betKey={betKey} isStopped={isStopped} />
      {!isStopped && (
        <Column paddingX="screenEdge">
          <BetFee betKey={betKey} />
        </Column>
      )}
    </Column>
  );
}
