/*
 * Offers the set-up of the second log-in step where the show and hide control would otherwise
 * stand. In a browser it leads to the account page; in the app it runs the set-up and then puts
 * the fresh user details into the store.
 */
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getAccountWrapper } from '../bridge/account';
import { accountActions } from '../model/accountSlice';
import { HeaderControl } from './HeaderControl';

/** For a customer who has to set up a second step of the log-in before they see their balance. */
export function SecondStepControl() {
  const { router } = useDependencies();
  const dispatch = useStoreDispatch();

  async function setUp() {
    if (!isNative) {
      void router.router.navigate(RouteNames.ACCOUNT);
      return;
    }
    const account = getAccountWrapper();
    // Must finish before the user is fetched, or the details could still be those from before the
    // set-up.
    await account.setupMFAAsync();
    const user = await account.getUserAsync();
    // Without a user the store keeps the details it has.
    if (user) dispatch(accountActions.setUserDetails(user));
  }
  return (
    <HeaderControl
      text={QVLocalisedString('account.balance.header.setUpSecondStep')}
      iconName="show"
      onInteraction={() => void setUp()}
    />
  );
}
