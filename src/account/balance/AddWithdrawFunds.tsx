/*
 * Shows the deposit and withdraw buttons side by side, both built from one table. An entry of the
 * table gives a button its route, look and touch area, and also goes to the analytics handler.
 */
import { createLinkAnalyticsHandler } from '#/analytics/createLinkAnalyticsHandler';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { Row } from '#/design-system/sportsbook';
import { IconAsButton } from '#/navigation/links/IconAsButton';
import { useStateSelector } from '#/store/useStateSelector';
import { isLoggingIn } from '../model/userSelectors';

/**
 * Read once, when the module loads, so the texts have to be available by then and don't follow a
 * later change of language.
 */
const { deposit, withdraw } = QVLocalisedString('account');

/**
 * Withdraw reaches just 4 to the left, where deposit stands, so the two touch areas take 10 + 4 =
 * 14 of the gap between them. The routes serve as React keys and must differ.
 */
const buttons = [
  {
    route: RouteNames.DEPOSIT,
    iconName: 'deposit',
    text: deposit,
    accessibilityLabel: deposit,
    backgroundColor: 'accountScreenDepositIconBackground',
    hitSlop: 10,
  },
  {
    route: RouteNames.WITHDRAWALS,
    iconName: 'withdraw',
    text: withdraw,
    accessibilityLabel: withdraw,
    backgroundColor: 'accountScreenWithdrawIconBackground',
    hitSlop: { top: 10, left: 4, right: 10, bottom: 10 },
  },
] as const;

export function AddWithdrawFunds() {
  const { analytics } = useDependencies();
  const disabled = useStateSelector(isLoggingIn);
  return (
    <Row contentPosition="center" gap="largePlus">
      {buttons.map((button) => (
        <IconAsButton
          key={button.route}
          {...button}
          iconSize={17}
          disabled={disabled}
          analyticsHandler={createLinkAnalyticsHandler(analytics, button)}
        />
      ))}
    </Row>
  );
}
