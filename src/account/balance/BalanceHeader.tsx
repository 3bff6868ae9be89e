/*
 * Shows the playable balance or a mask, with the controls for hiding it and for opening its
 * details. Hiding goes to the store, which re-renders the block, and to storage, which keeps the
 * choice. The state of the details belongs to the parent, which passes in both the value and its
 * setter. A customer held up by the second log-in step gets SecondStepControl in place of the show
 * and hide control.
 */
import { EventCategories, EventNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { getUserBlockedDueToMFARequirements, selectSportsbookPlayableBalance } from '#/config/session/sessionSelectors';
import { StorageKey } from '#/config/storage/storageKeys';
import { Column, Row, Text } from '#/design-system/sportsbook';
import { useGetDollarWalletBalance } from '#/store/session/walletBalance';
import { hideBalance } from '#/store/session/sessionActions';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { HeaderControl } from './HeaderControl';
import { SecondStepControl } from './SecondStepControl';

interface BalanceHeaderProps {
  balanceHidden: boolean;
  balanceDetailsExpanded: boolean;
  setBalanceDetailsExpanded: (isExpanded: boolean) => void;
}

/** The playable balance, which the customer can hide from onlookers or look at in detail. */
export function BalanceHeader({
  balanceHidden,
  balanceDetailsExpanded,
  setBalanceDetailsExpanded,
}: BalanceHeaderProps) {
  const { analytics, storage } = useDependencies();
  const dispatch = useStoreDispatch();
  const balance = useGetDollarWalletBalance(selectSportsbookPlayableBalance);
  // Turned round once here: the selector says who is blocked, while the markup asks who may use
  // the show and hide control.
  const canShow = !useStateSelector(getUserBlockedDueToMFARequirements);

  // Both writes take the opposite of the same prop, so store and storage get the same value.
  // Storage holds text: hiding a visible balance writes "true". Whoever reads it must compare the
  // text, as "false" is a truthy string.
  function toggleBalance() {
    dispatch(hideBalance(!balanceHidden));
    storage.setItem(StorageKey.BALANCE_HIDDEN, String(!balanceHidden));
  }
  function toggleDetails() {
    // The event is named after the change about to happen: with the details open, a press logs the
    // collapse and then passes false to the setter.
    analytics.log(balanceDetailsExpanded ? EventNames.BALANCE_DETAILS_COLLAPSED : EventNames.BALANCE_DETAILS_EXPANDED, {
      eventCategory: EventCategories.SPORTSBOOK,
      module: ModuleNames.ACCOUNT,
    });
    setBalanceDetailsExpanded(!balanceDetailsExpanded);
  }

  // The mask is a fixed text, so its length tells nothing of the amount. While it shows, the
  // details control is left out, in step with AccountBalance, which doesn't draw the details then.
  return (
    <Column alignChildren="center">
      <Text color="contentOnDark">{QVLocalisedString('account.balance.header.balance')}</Text>
      <Text color="contentOnDark" fontSize="largeModal" fontVariation="bold" numberOfLines={1} adjustsFontSizeToFit>
        {balanceHidden ? '$ • • • •' : balance}
      </Text>
      <Row contentPosition="center" gap="base">
        {canShow ? (
          <HeaderControl
            text={QVLocalisedString(balanceHidden ? 'account.balance.header.show' : 'account.balance.header.hide')}
            accessibilityLabel={balanceHidden ? QVLocalisedString('account.showBalance') : undefined}
            iconName={balanceHidden ? 'show' : 'hide'}
            onInteraction={toggleBalance}
          />
        ) : (
          <SecondStepControl />
        )}
        {!balanceHidden && (
          <HeaderControl
            text={QVLocalisedString(
              balanceDetailsExpanded ? 'account.balance.details.hide' : 'account.balance.details.show',
            )}
            iconName={balanceDetailsExpanded ? 'arrowUp' : 'arrowDown'}
            onInteraction={toggleDetails}
          />
        )}
      </Row>
    </Column>
  );
}
