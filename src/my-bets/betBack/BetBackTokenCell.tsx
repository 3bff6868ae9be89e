/*
 * Draws the button below an open bet that starts the swap for a token, or a line of text while it
 * is too early. The row supplies tokens and price, while the store says whether the location is
 * verified and the bet may still be swapped. A tap is logged and handed to RedeemBetContext, whose
 * provider opens the modal.
 */
import { use } from 'react';
import { selectIsSportsbookLocationVerified } from '#/account/model/geolocationSelectors';
import { EventNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { buttonInRow } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import { isOpenForSwap } from '../model/cashoutSelectors';
import type { BetDetailsRow } from '../model/rows/rowTypes';
import { getTokenButtonState } from './betBackTokens';
import { RedeemBetContext } from './BetBackRedemption';

/** Where an open bet can be swapped for a bonus bet. */
export function BetBackTokenCell({ row }: { row: BetDetailsRow }) {
  const { betBackTokens: tokens = [], price, isSettled } = row;
  const { analytics, store } = useDependencies();
  const isLocationVerified = useStateSelector(selectIsSportsbookLocationVerified);
  const isBetOpen = useStateSelector((state) => isOpenForSwap(state, row.betId));
  // Without a BetBackRedemption above this cell, the context's default does nothing with the row.
  const redeem = use(RedeemBetContext);
  const { isTooEarly, isDisabled, hint } = getTokenButtonState(tokens, isLocationVerified);
  // This has to stay below the hooks, which must run in the same order at each render.
  if (tokens.length === 0 || !price || isSettled) return null;
  // Most open bets are on games to come: a button that can't be pressed would fill the list.
  if (isTooEarly) {
    return (
      <Text color="subCopy" fontSize="smallcopy" textAlign="center" marginX="screenEdge">
        {hint}
      </Text>
    );
  }

  // Asks the store itself, since isBetOpen holds the value of the last render. The check comes
  // before the log, so a tap that opens nothing isn't counted.
  function open() {
    // A quick second tap may come before the button is closed.
    if (!isOpenForSwap(store.getState(), row.betId)) return;
    const module = ModuleNames.PAGE_RIBBON;
    analytics.log(EventNames.REWARDS_CTA_CLICKED, { rewardName: 'bet_back_token', module });
    redeem(row);
  }
  // A bet that is not open for a swap only disables the button; the icon goes when isDisabled is
  // set.
  return (
    <Row borderTopWidth={1} borderTopColor="internal">
      <Button
        {...buttonInRow}
        type="naked"
        icon={isDisabled ? undefined : 'betBackToken'}
        iconSize={17}
        text={QVLocalisedString('myBets.rewards.betBackToken.button.useToken')}
        subText={hint}
        subTextFontSize="smallcopy"
        disabled={isDisabled || !isBetOpen}
        onInteraction={open}
      />
    </Row>
  );
}
