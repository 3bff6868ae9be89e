/*
 * Draws one selection as a single link: logos, name, odds, market, the player's figure and, unless
 * hidden, the event. A hook reads the live figure from the store and settles whether it counts
 * yet; the outcome goes both to the spoken label and to the stats view. The odds, stats and event
 * views decide for themselves whether they have anything to draw.
 */
import { labelCase } from '#/config/theme/labelCase';
import { RewardIcon } from '#/content-components/tags/RewardIcon';
import { SelectionLogoImages } from '#/content-components/players/SelectionLogoImages';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { TokenIconName } from '#/design-system/talvora/icon/TokenIconName';
import { Link, type LinkProps } from '#/navigation/links/Link';
import { MyBetResult } from '#/services/documents/myBetVocabulary';
import { useOwnSelector } from '#/store/useOwnSelector';
import { useStateSelector } from '#/store/useStateSelector';
import { getRunnerDetailsAccessibilityLabel } from '#/betslip/receipts/rows/getRunnerDetailsAccessibilityLabel';
import { getCurrentStat } from '#/live/model/currentStat';
import { createGetHasLiveSportDetails } from '#/live/model/scoreSelectors';
import { BetOdds } from './BetOdds';
import { getHandicapValue } from './getHandicapValue';
import { MyBetsPlayerStats } from './MyBetsPlayerStats';
import { RunnerDetailsInfo } from './RunnerDetailsInfo';

/**
 * What this view reads of a row. A leg row fits it as it is, so BetLeg passes its leg straight in.
 */
export interface RunnerRecord {
  /** With its line, if it has one. */
  runnerName: string;
  marketName?: string;
  eventName?: string;
  betSlipTime?: string;
  price?: string;
  /**
   * Shown beside price, with price struck through, when the two differ.
   */
  boostedPrice?: string;
  result?: string;
  inPlay?: boolean;
  /**
   * Serves as the key of the logos, or else the secondary one does, so a view used again for
   * another selection doesn't keep the logos of the last.
   */
  primaryLogoUrl?: string;
  secondaryLogoUrl?: string;
  /** Among the legs of the bet. */
  mostLogosOfLeg?: number;
  rewardIcon?: TokenIconName;
  rewardRemoteIconUrl?: string;
  /** Tell the player that was backed, and their line. */
  eventId?: number;
  marketId?: string;
  selectionId?: number;
  handicap?: number;
  /**
   * Goes before handicap when the line is worked out.
   */
  parsedHandicap?: number;
  overOrUnder?: string;
}

/** Some services count from 0 on before the game has begun. */
function useCurrentStats(runner: RunnerRecord) {
  // Live details in the store or the row's own inPlay will do. The hook must stay on the left of
  // the ||: on the right it would be skipped whenever inPlay is true, and the order of hooks would
  // change between renders.
  const hasBegun = useOwnSelector(createGetHasLiveSportDetails, { eventId: runner.eventId ?? '' }) || runner.inPlay;
  const currentStats = useStateSelector((state) => getCurrentStat(state, runner));
  // Only 0 is in doubt. Before the start it becomes null, while 3 stays 3 and undefined stays
  // undefined.
  return currentStats === 0 && !hasBegun ? null : currentStats;
}

interface MyBetsRunnerDetailsProps {
  runner: RunnerRecord;
  /** Where a press leads; nowhere without a route. */
  link: LinkProps;
  /** A scoreboard or a header tells of the event. */
  hideEvent?: boolean;
}

/** What was backed: the selection with its odds, its market and its event. */
export function MyBetsRunnerDetails({ runner, link, hideEvent = false }: MyBetsRunnerDetailsProps) {
  const { runnerName, marketName, price, boostedPrice, result, rewardIcon } = runner;
  const currentStats = useCurrentStats(runner);
  // A void selection has the word for it in place of its odds, both on screen and in the label.
  const isVoid = result === MyBetResult.VOID;
  // One object feeds the label and the event line, so a hidden event is neither drawn nor spoken
  // here.
  const event = hideEvent ? {} : { eventName: runner.eventName, betSlipTime: runner.betSlipTime };
  // The link is one accessible element with a label of its own, which has to tell what the texts
  // inside show. The label takes undefined for a missing figure, hence the change from null. For
  // the stats the two differ: undefined leaves them out altogether, while null still draws the
  // bars, with a dash, if there is a line.
  return (
    <Link
      {...link}
      direction="row"
      accessible
      accessibilityLabel={getRunnerDetailsAccessibilityLabel({
        ...event,
        runnerName,
        marketName,
        currentStats: currentStats ?? undefined,
        runnerDisplayCurrentOdds: isVoid ? QVLocalisedString('myBets.void') : (boostedPrice ?? price),
      })}
    >
      <SelectionLogoImages
        key={runner.primaryLogoUrl ?? runner.secondaryLogoUrl}
        primaryLogoUrl={runner.primaryLogoUrl}
        secondaryLogoUrl={runner.secondaryLogoUrl}
        marginRight="smaller"
        mostLogosInList={runner.mostLogosOfLeg}
      />
      <Column fill>
        <Row contentDistribution="space-between" gap="siblingSpace">
          <Row shrink maxWidth="70%" alignChildren="center" gap="smaller">
            <Text shrink fontSize="subheading" fontVariation="bold" color="copy" testID="my-bets-selection-name">
              {runnerName}
            </Text>
            {rewardIcon && <RewardIcon iconName={rewardIcon} remoteIconUrl={runner.rewardRemoteIconUrl} size="sm" />}
          </Row>
          <BetOdds price={price} boostedPrice={boostedPrice} isVoid={isVoid} />
        </Row>
        {Boolean(marketName) && (
          <Text
            color="subCopy"
            fontSize="subtitle"
            fontVariation="condensed"
            textTransform={labelCase}
            marginTop="smallest"
          >
            {marketName}
          </Text>
        )}
        {currentStats !== undefined && (
          <MyBetsPlayerStats
            currentStats={currentStats}
            handicap={getHandicapValue(runner)}
            overOrUnder={runner.overOrUnder}
            marketName={marketName}
          />
        )}
        {!hideEvent && <RunnerDetailsInfo {...event} inPlay={runner.inPlay} lastRowMargin="siblingSpace" />}
      </Column>
    </Link>
  );
}
