import { useState } from 'react';
import { hasWalletFetchFailed, walletFetchSuccess } from '#/config/session/sessionSelectors';
import { LinearGradient, Row, Text } from '#/design-system/sportsbook';
import { isBalanceHidden } from '#/store/session';
import { getLastLoginDateFormatted } from '#/store/session/lastLogin';
import { useStateSelector } from '#/store/useStateSelector';
import { AccountBalanceSkeleton } from './AccountBalanceSkeleton';
import { accountGradient } from './accountGradient';
import { AddWithdrawFunds } from './AddWithdrawFunds';
import { BalanceDetails } from './BalanceDetails';
import { BalanceHeader } from './BalanceHeader';
import { MissingBalance } from './MissingBalance';
import { SessionTime } from './SessionTime';
import { User } from './User';

/** Who the customer is, what they can play with, and the ways to more or less of it. */
export function AccountBalance() {
  const hasBalances = useStateSelector(walletFetchSuccess);
  const hasFailed = useStateSelector(hasWalletFetchFailed);
  const balanceHidden = useStateSelector(isBalanceHidden);
  const lastLogin = useStateSelector(getLastLoginDateFormatted);
  const [balanceDetailsExpanded, setBalanceDetailsExpanded] = useState(false);
  if (!hasBalances && !hasFailed) return <AccountBalanceSkeleton />;

  return (
    <LinearGradient {...accountGradient} padding="base" gap="base">
      <Row contentDistribution="space-between" gap="siblingSpace">
        <Text shrink color="contentOnDark" fontSize="tinycopy" fontVariation="numeric">
          {lastLogin && `${QVLocalisedString('account.responsibleGaming.lastLogin')}: `}
          <Text fontVariation="bold">{lastLogin}</Text>
        </Text>
        <SessionTime />
      </Row>
      <User showAvatar />
      {hasFailed ? (
        <MissingBalance />
      ) : (
        <BalanceHeader
          balanceHidden={balanceHidden}
          balanceDetailsExpanded={balanceDetailsExpanded}
          setBalanceDetailsExpanded={setBalanceDetailsExpanded}
        />
      )}
      {hasBalances && !balanceHidden && balanceDetailsExpanded && <BalanceDetails />}
      <AddWithdrawFunds />
    </LinearGradient>
  );
}
