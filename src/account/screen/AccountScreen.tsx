import { NavigationContext } from '@react-navigation/native';
import { useContext, useLayoutEffect } from 'react';
import { RouteNames } from '#/config/routes/routeNames';
import { isLoggedOut } from '#/config/session/sessionSelectors';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { LinearGradient } from '#/design-system/sportsbook';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { useStateSelector } from '#/store/useStateSelector';
import { accountGradient } from '../balance/accountGradient';
import { AccountList } from './AccountList';

export default function AccountScreen() {
  const navigation = useContext(NavigationContext);
  const isOut = useStateSelector(isLoggedOut);
  const { top } = useSafeInsets();
  useLayoutEffect(() => navigation?.setOptions({ headerShown: isOut }), [navigation, isOut]);

  return (
    <QVScreenBase safePaddingTop={false} backgroundColor="screen">
      {!isOut && (
        <QVScreenBaseHeader>
          <LinearGradient {...accountGradient} paddingTop={top} />
        </QVScreenBaseHeader>
      )}
      <QVScreenBaseBody>
        {isOut ? (
          <ScreenEmptyState
            titleCopy="account.emptyState.title"
            subtitleCopy="account.emptyState.subtitle"
            buttonCopy="account.emptyState.button"
            buttonRouteName={RouteNames.LOGIN}
          />
        ) : (
          <AccountList />
        )}
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
