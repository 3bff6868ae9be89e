import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { BetStateId } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { BetOdds } from '../betCell/BetOdds';
import { CashoutMark } from '../betCell/CashoutMark';
import { getHasCashoutFromBetKey } from '../model/selectors/betKeySelectors';
import type { SameGameParlaySummary } from '../screen/sections/betslipItem';

interface SGPRunnerDetailsProps extends SameGameParlaySummary {
  /** The bet around it says what kind of bet it is, and whether it can be cashed out. */
  isPartOfSGPPlus?: boolean;
  /** Otherwise the price is hidden while it is worked out anew. */
  isSteady?: boolean;
}

/** Which game a same game parlay is on, how many selections it has, and its price. */
export function SGPRunnerDetails(props: SGPRunnerDetailsProps) {
  const { eventId, noOfLegs, isPriced, isPartOfSGPPlus = false, isSteady } = props;
  const betKey = { id: BetStateId.SAME_GAME, eventId } as const;
  const hasCashout = useStateSelector(getHasCashoutFromBetKey(betKey)) && !isPartOfSGPPlus;
  const eventName = useStateSelector(({ cache }) => cache.cmsContent.events[eventId]?.name);
  return (
    <Row fill alignChildren="center" gap="small" paddingY="siblingSpace">
      {!isPartOfSGPPlus && <Icon name="sgpTag" width={34} height={17} />}
      <Column fill gap="smallest">
        <Text fontVariation="bold" numberOfLines={2} accessibilityRole="header">
          {eventName ?? QVLocalisedString('betSlipContainer.sameGameParlay.details.title')}
        </Text>
        <Row alignChildren="center" gap="smaller" flexWrap="wrap">
          {noOfLegs ? (
            <Text fontSize="subtitle" color="subCopy">
              {QVLocalisedString('betSlipContainer.sameGameParlay.details.marketName', { noOfLegs })}
            </Text>
          ) : null}
          {hasCashout && <CashoutMark />}
        </Row>
      </Column>
      {isPriced && <BetOdds betKey={betKey} isSteady={isSteady} />}
    </Row>
  );
}
