import type { ReactNode } from 'react';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { AnimatableView } from '#/design-system/sportsbook/motion/AnimatableView';
import type { BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { getHasCashoutFromBetKey, getIsPricingFromBetKey } from '../model/selectors/betKeySelectors';
import { BetOdds } from './BetOdds';
import { CashoutMark } from './CashoutMark';

interface BetHeadProps {
  betKey: BetKey;
  /** What the bet is called. */
  children: ReactNode;
  hasPrice?: boolean;
  /** Otherwise the price is hidden while it is worked out anew. */
  isSteady?: boolean;
}

/** The first line of a bet: its name, whether it can be cashed out, and its price. */
export function BetHead({ betKey, children, hasPrice = true, isSteady = false }: BetHeadProps) {
  const isPricing = useStateSelector(getIsPricingFromBetKey(betKey));
  const hasCashout = useStateSelector(getHasCashoutFromBetKey(betKey));
  return (
    <Row alignChildren="start" gap="large" minHeight={24}>
      <Row fill alignChildren="center" flexWrap="wrap" gap="smaller">
        {children}
        {hasCashout && (
          <AnimatableView isVisible={!isPricing || isSteady}>
            <CashoutMark />
          </AnimatableView>
        )}
      </Row>
      {hasPrice && <BetOdds betKey={betKey} isSteady={isSteady} />}
    </Row>
  );
}
