import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { AnimatableView } from '#/design-system/sportsbook/motion/AnimatableView';
import { Text } from '#/design-system/sportsbook/text/Text';
import { OddsChange } from '#/store/prices/movement';
import type { RunnerStop } from '#/store/prices/runnerSelectors';
import { BoostedOdds } from './BoostedOdds';

interface BetSlipOddsComponentProps {
  /** In the customer's format. */
  price?: string;
  oddsChange?: OddsChange;
  /** False while a new price is awaited. */
  showData?: boolean;
  boostedPrice?: string;
  liveProfitBoosted?: boolean;
  /** Takes the place of the price. */
  stop?: RunnerStop;
}

const marks = {
  [OddsChange.INCREASE]: { color: 'success', icon: 'oddsIncrease' },
  [OddsChange.DECREASE]: { color: 'bettingOddsDecrease', icon: 'oddsDecrease' },
} as const;

/** Stands where the price was, so that nobody looks for it. */
const Stopped = ({ reason }: { reason: RunnerStop }) => (
  <Row alignChildren="center" gap="smaller" minHeight={20}>
    <Icon name="lock" size={13} fill="error" />
    <Text fontSize="smallcopy" fontVariation="bold" color="error">
      {QVLocalisedString(`betSlipContainer.runnerDetails.${reason}`)}
    </Text>
  </Row>
);

/** The price of a bet or a selection. An arrow tells which way it last moved. */
export function BetSlipOddsComponent({
  price,
  oddsChange = OddsChange.NONE,
  showData = true,
  boostedPrice,
  liveProfitBoosted = false,
  stop,
}: BetSlipOddsComponentProps) {
  if (stop) return <Stopped reason={stop} />;
  if (!price) return null;
  const mark = oddsChange === OddsChange.NONE ? undefined : marks[oddsChange];
  return (
    <AnimatableView isVisible={showData}>
      {boostedPrice ? (
        <BoostedOdds before={price} after={boostedPrice} priceColor="copy" liveProfitBoosted={liveProfitBoosted} />
      ) : (
        <Row alignChildren="center" gap="smaller">
          {mark && <Icon name={mark.icon} width={10} height={6} fill={mark.color} />}
          <Text
            fontSize="subheading"
            fontVariation="bold"
            color={mark?.color ?? 'copy'}
            testID="odds-price"
            accessibilityLabel={QVLocalisedString('betSlipContainer.odds.default', { displayPrice: price })}
          >
            {price}
          </Text>
        </Row>
      )}
    </AnimatableView>
  );
}
