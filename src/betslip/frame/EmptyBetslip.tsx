import { selectShouldDownloadGeolocationPlugin } from '#/account/model/geolocationSelectors';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import { BonusFundsSwitch } from '../rewards/bonusFunds/BonusFundsSwitch';
import { BetslipGeolocationMessage } from '../screen/cells/BetslipGeolocationMessage';

/** In place of a view's bets while the betslip holds nothing. */
export const EmptyBetslip = ({ view = 'straights' }: { view?: 'straights' | 'roundRobin' | 'teasers' }) => (
  <Column fill backgroundColor="screen">
    {useStateSelector(selectShouldDownloadGeolocationPlugin) && <BetslipGeolocationMessage />}
    <BonusFundsSwitch />
    <Column fill contentPosition="center" alignChildren="center" gap="small">
      <Icon name="emptyStateCoupons" size={120} />
      <Text fontSize="title">{QVLocalisedString(`emptyBetSlip.${view}.title`)}</Text>
      <Text color="subCopy" textAlign="center" marginX="screenEdge">
        {QVLocalisedString(`emptyBetSlip.${view}.subtitle`)}
      </Text>
    </Column>
  </Column>
);
