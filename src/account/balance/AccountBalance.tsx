/*
 * Draws the top block of the account screen and picks its middle by the state of the wallet. Until
 * the wallet has either come or failed, a skeleton stands in for the whole block; after a failure
 * MissingBalance offers a retry through the store, and otherwise BalanceHeader shows the amount.
 * Whether the details are open is held here, since BalanceHeader changes it and its sibling
 * BalanceDetails appears by it.
 */
import { useState } from 'react';
import { hasWalletFetchFailed, walletFetchSuccess } from '#/config/session/sessionSelectors';
import { Avatar, Column, LinearGradient, Row, Text } from '#/design-system/sportsbook';
import { useSessionDuration } from '#/navigation/responsibleGaming/useSessionDuration';
import { isBalanceHidden } from '#/store/session';
import { getLastLoginDateFormatted } from '#/store/session/lastLogin';
import { requestWallet } from '#/store/session/sessionActions';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { labelCase } from '#/config/theme/labelCase';
import { getUserAvatarUrl, getUsername } from '../model/userSelectors';
import { AccountBalanceSkeleton } from './AccountBalanceSkeleton';
import { accountGradient } from './accountGradient';
import { AddWithdrawFunds } from './AddWithdrawFunds';
import { BalanceDetails } from './BalanceDetails';
import { BalanceHeader } from './BalanceHeader';
import { HeaderControl } from './HeaderControl';

/** How long the customer has been logged in. */
function SessionTime() {
  // The hook is called down here so that a new duration re-renders this text and not the whole
  // balance block.
  const duration = useSessionDuration();
  return (
    <Text flexShrink={0} color="contentOnDark" fontSize="tinycopy" fontVariation="numeric">
      {`${QVLocalisedString('account.balance.sessionTime')}: `}
      <Text fontVariation="bold">{duration}</Text>
    </Text>
  );
}

/** As high as the balance that takes its place as soon as it can be had. */
function MissingBalance() {
  // The retry goes through the store: AccountBalance reads the wallet flags there and takes this
  // view away once the failure flag is gone.
  const dispatch = useStoreDispatch();
  return (
    <Column alignChildren="center" accessibilityLiveRegion="polite">
      <Text color="contentOnDark">{QVLocalisedString('account.balance.header.balance')}</Text>
      <Text color="contentOnDark" fontSize="largeModal" fontVariation="bold" numberOfLines={1} adjustsFontSizeToFit>
        {QVLocalisedString('account.balance.header.unavailable')}
      </Text>
      <HeaderControl
        text={QVLocalisedString('emptyState.networkError.tryAgain')}
        iconName="refresh"
        onInteraction={() => dispatch(requestWallet(true))}
      />
    </Column>
  );
}

function User({ showAvatar = false }: { showAvatar?: boolean }) {
  const name = useStateSelector(getUsername);
  // Read even when no avatar is asked for, because a hook may not be called under a condition.
  const avatarUrl = useStateSelector(getUserAvatarUrl);
  return (
    <Column shrink alignChildren="center" gap="smaller">
      {showAvatar && <Avatar src={avatarUrl} size={32} />}
      <Text
        accessibilityRole="header"
        color="contentOnDark"
        fontSize="subtitle"
        fontVariation="condensed"
        textTransform={labelCase}
        numberOfLines={1}
        ellipsizeMode="tail"
      >
        {name}
      </Text>
    </Column>
  );
}

/** Who the customer is, what they can play with, and the ways to more or less of it. */
export function AccountBalance() {
  const hasBalances = useStateSelector(walletFetchSuccess);
  const hasFailed = useStateSelector(hasWalletFetchFailed);
  const balanceHidden = useStateSelector(isBalanceHidden);
  const lastLogin = useStateSelector(getLastLoginDateFormatted);
  // Outlives hiding: if the details are open when the balance is hidden, they go, and come back
  // open when it is shown again. It outlives the skeleton too, as this component stays mounted
  // meanwhile.
  const [balanceDetailsExpanded, setBalanceDetailsExpanded] = useState(false);
  // Has to stay below the hooks, because React needs the same hooks in the same order on each
  // render. After a failure the block is still drawn, so the name and the fund buttons remain.
  if (!hasBalances && !hasFailed) return <AccountBalanceSkeleton />;

  // Without a last login the label is dropped as well, but its empty Text stays as the first child
  // of the row and so keeps SessionTime at the far end.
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
