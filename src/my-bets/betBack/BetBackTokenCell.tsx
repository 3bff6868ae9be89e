import { use } from 'react';
import { selectIsSportsbookLocationVerified } from '#/account/model/geolocationSelectors';
import { EventNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { buttonInRow } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { useStateSelector } from '#/store/useStateSelector';
import type { BetDetailsRow } from '../model/rows/rowTypes';
import { getTokenButtonState } from './betBackTokens';
import { RedeemBetContext } from './BetBackRedemption';

/** Where an open bet can be swapped for a bonus bet. */
export function BetBackTokenCell({ row }: { row: BetDetailsRow }) {
  const { betBackTokens: tokens = [], price, isSettled } = row;
  const { analytics } = useDependencies();
  const isLocationVerified = useStateSelector(selectIsSportsbookLocationVerified);
  const redeem = use(RedeemBetContext);
  const { isDisabled, hint } = getTokenButtonState(tokens, isLocationVerified);
  if (tokens.length === 0 || !price || isSettled) return null;

  function open() {
    const module = ModuleNames.PAGE_RIBBON;
    analytics.log(EventNames.REWARDS_CTA_CLICKED, { rewardName: 'bet_back_token', module });
    redeem(row);
  }
  return (
    <Row>
      <Button
        {...buttonInRow}
        type="tertiary"
        icon={isDisabled ? undefined : 'betBackToken'}
        text={QVLocalisedString('myBets.rewards.betBackToken.button.useToken')}
        subText={hint}
        subTextFontSize="tinycopy"
        disabled={isDisabled}
        onInteraction={open}
      />
    </Row>
  );
}
