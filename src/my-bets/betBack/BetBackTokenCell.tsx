import { useState } from 'react';
import { selectIsSportsbookLocationVerified } from '#/account/model/geolocationSelectors';
import { EventNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { buttonInRow } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { TokenReward } from '#/services/cashOut/dqnMethods';
import { useStateSelector } from '#/store/useStateSelector';
import type { BetDetailsRow } from '../model/rows/rowTypes';
import { getTokenButtonState } from './betBackTokens';
import { RedeemBetBackTokenModal } from './RedeemBetBackTokenModal';

const noTokens: TokenReward[] = [];

/** Where an open bet can be swapped for a bonus bet. */
export function BetBackTokenCell({ row }: { row: BetDetailsRow }) {
  const { betBackTokens: tokens = noTokens, price, isSettled } = row;
  const { analytics } = useDependencies();
  const isLocationVerified = useStateSelector(selectIsSportsbookLocationVerified);
  const [isOpen, setIsOpen] = useState(false);
  const { isDisabled, hint } = getTokenButtonState(tokens, isLocationVerified);

  function open() {
    const module = ModuleNames.PAGE_RIBBON;
    analytics.log(EventNames.REWARDS_CTA_CLICKED, { rewardName: 'bet_back_token', module });
    setIsOpen(true);
  }
  return (
    <>
      {tokens.length > 0 && price && !isSettled ? (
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
      ) : null}
      {/* The receipt stays when the token has gone from the bet. */}
      {isOpen && <RedeemBetBackTokenModal row={row} tokens={tokens} onClosed={() => setIsOpen(false)} />}
    </>
  );
}
