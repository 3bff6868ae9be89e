import type { ReactNode } from 'react';
import { WarningBox } from '#/betslip/notices/WarningBox';
import { InterestedMarketsLifecycleHandler } from '#/content-components/interest/InterestedIds';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { getRunnerDisplayOdds } from '#/store/maths/displayOdds';
import { getIsOffSale } from '#/store/prices/runnerSelectors';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import type { EditedBet } from '../model/parlayHubSlice';
import type { NewOdds } from './useGetNewOdds';

/** The legs have prices but make no bet together. */
export const canBeCombined = (odds: NewOdds | undefined) => !odds || odds.combinedDecimalOdds !== undefined;

interface BetOutlookProps {
  kind: EditedBet['kind'];
  legs: readonly { marketId: string; selectionId: number }[];
  odds: NewOdds | undefined;
  /** What can be done with the bet. */
  children: ReactNode;
}

/** Under the legs: what they pay together, or that they can't be combined. Keeps their markets current. */
export function BetOutlook({ kind, legs, odds, children }: BetOutlookProps) {
  const displayOddsType = useStateSelector(getCurrentDisplayOddsType);
  const isOffSale = useStateSelector(getIsOffSale(legs));
  return (
    <Column backgroundColor="content" shadow={{ orientation: 'up', blur: 4 }}>
      {!canBeCombined(odds) && (
        <WarningBox
          text={QVLocalisedString(isOffSale ? 'betslipErrorText.availability' : 'betslipErrorText.cannotBeCombined')}
        />
      )}
      <Column paddingX="screenEdge" paddingY="base" gap="base">
        <Row contentDistribution="space-between" gap="siblingSpace">
          <Text shrink fontVariation="bold">
            {kind === 'SGP'
              ? QVLocalisedString('bettingOpportunity.sgp.heading', { legCount: legs.length })
              : QVLocalisedString('bettingOpportunity.editable.legs', { numOfLegs: legs.length })}
          </Text>
          <Text fontVariation="bold" accessibilityLiveRegion="polite">
            {getRunnerDisplayOdds(displayOddsType, odds?.combinedDecimalOdds, odds?.combinedAmericanOddsInt) ?? '--'}
          </Text>
        </Row>
        {children}
      </Column>
      <InterestedMarketsLifecycleHandler
        uniqueKey="EDITED-PARLAY"
        idsToFetch={[...new Set(legs.map(({ marketId }) => marketId))]}
      />
    </Column>
  );
}
