import { selectShouldDownloadGeolocationPlugin } from '#/account/model/geolocationSelectors';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { useStateSelector } from '#/store/useStateSelector';
import { BonusFundsSwitch } from '../rewards/bonusFunds/BonusFundsSwitch';
import { BetslipGeolocationMessage } from '../notices/BetslipGeolocationMessage';

/** In place of a view's bets while the betslip holds nothing. */
export const EmptyBetslip = ({ view = 'straights' }: { view?: 'straights' | 'roundRobin' | 'teasers' }) => (
  <Column fill backgroundColor="screen">
    {useStateSelector(selectShouldDownloadGeolocationPlugin) && <BetslipGeolocationMessage />}
    <BonusFundsSwitch />
    <ScreenEmptyState
      icon="BetSlipEmptyState"
      titleCopy={`emptyBetSlip.${view}.title`}
      subtitleCopy={`emptyBetSlip.${view}.subtitle`}
    />
  </Column>
);
