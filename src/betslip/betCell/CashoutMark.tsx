import { Icon } from '#/design-system/sportsbook/icons/Icon';

/** The bet can be sold back before its end. */
export const CashoutMark = () => (
  <Icon
    name="cashoutText"
    width={62}
    height={17}
    accessibilityLabel={QVLocalisedString('cashout.accessibility.image')}
  />
);
