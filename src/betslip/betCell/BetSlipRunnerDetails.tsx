import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { AnimatableView } from '#/design-system/sportsbook/motion/AnimatableView';
import { splitRunnerId } from '#/markets/model/selectors/runnerDetails';
import { type BetKey, BetStateId } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { getBetLegCountFromBetKey, getHasCashoutFromBetKey } from '../model/selectors/betKeySelectors';
import { getRequestingBets } from '../model/selectors/betslipSelectors';
import { BetOdds } from './BetOdds';
import { BetTitle } from './BetTitle';
import { type BetCellVariant, parlayCellVariant } from './parlayCellVariant';
import { RunnerTitle } from './RunnerTitle';

interface BetSlipRunnerDetailsProps {
  betKey: BetKey;
  variant?: BetCellVariant;
  /** Of a bet that can't be priced: the legs that stand in each other's way. */
  legCount?: number;
}

/** The head of a bet: what it is on, whether it can be cashed out, and its price. */
export function BetSlipRunnerDetails(props: BetSlipRunnerDetailsProps) {
  const { betKey, variant = parlayCellVariant[betKey.id] ?? 'parlay' } = props;
  const pricedLegCount = useStateSelector(getBetLegCountFromBetKey(betKey));
  const isRequesting = useStateSelector(getRequestingBets);
  const hasCashout = useStateSelector(getHasCashoutFromBetKey(betKey));
  return (
    <Row alignChildren="center" gap="small" minHeight={24}>
      <Row fill alignChildren="center" flexWrap="wrap" gap="smaller">
        {variant === 'single' ? (
          betKey.id === BetStateId.SINGLE && <RunnerTitle {...splitRunnerId(betKey.marketSelectionId)} />
        ) : (
          <BetTitle variant={variant} legCount={props.legCount ?? pricedLegCount} showsLegCount={!isRequesting} />
        )}
        {hasCashout && (
          <AnimatableView isVisible={!isRequesting}>
            <Icon
              name="cashoutText"
              width={62}
              height={17}
              accessibilityLabel={QVLocalisedString('cashout.accessibility.image')}
            />
          </AnimatableView>
        )}
      </Row>
      {variant !== 'sgp_conflict' && <BetOdds betKey={betKey} />}
    </Row>
  );
}
