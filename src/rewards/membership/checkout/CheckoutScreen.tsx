import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AuthLoginStatus } from '#/account/model/accountSlice';
import { selectIsLocated } from '#/account/model/geolocationSelectors';
import { getLoginStatus } from '#/config/session/sessionSelectors';
import { FullScreenProgressView } from '#/design-system/shared/progress/FullScreenProgressView';
import { View } from '#/design-system/sportsbook/layout/View';
import { PageNotFound } from '#/navigation/emptyStates/PageNotFound';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useStateSelector } from '#/store/useStateSelector';
import { MembershipLocation } from '../MembershipLocation';
import { MembershipLogIn } from '../MembershipLogIn';

const CheckoutPage = lazyPart(async () => (await import('./CheckoutPage')).default, {
  Loading: FullScreenProgressView,
  isIndispensable: true,
});

/** The web shop's pages: one subscribes to the membership, one manages and ends it. */
export default function CheckoutScreen() {
  const { url } = useScreenRouteParams<{ url?: string }>();
  const isLoggedOut = useStateSelector(getLoginStatus) === AuthLoginStatus.LOGGED_OUT;
  const isLocated = useStateSelector(selectIsLocated);
  const [isOpen, setIsOpen] = useState(false);
  if (isLocated && !isOpen) setIsOpen(true);

  // A bare link: only the programme's page knows the customer's address in the shop.
  if (!url) return <PageNotFound leadsHome />;
  if (isLoggedOut) return <MembershipLogIn />;
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        <View style={styles.body}>
          {isOpen && <CheckoutPage url={url} />}
          {!isOpen && <MembershipLocation />}
          {isOpen && !isLocated && (
            // A new check of the location must not cost the customer what they have typed.
            <View style={StyleSheet.absoluteFill}>
              <MembershipLocation />
            </View>
          )}
        </View>
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}

const styles = StyleSheet.create({ body: { flex: 1 } });
