import { AuthLoginStatus } from '#/account/model/accountSlice';
import { selectIsLocated } from '#/account/model/geolocationSelectors';
import LocalisedString from '#/config/copy/LocalisedString';
import { getLoginStatus } from '#/config/session/sessionSelectors';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useStillWaiting } from '#/services/http/hooks/useStillWaiting';
import { useStateSelector } from '#/store/useStateSelector';
import { selectQvProProgramPageContent, selectQvProPromoCode, selectQvProStatus } from '../../model/promotionSelectors';
import { MembershipLocation, MembershipProgress } from '../MembershipLocation';
import { MembershipLogIn } from '../MembershipLogIn';
import { useQvProFeatureFlag } from '../useQvProFeatureFlag';
import { QVProProgramContent } from './QVProProgramContent';

function ModalCloseButton() {
  const { goBackWithinSite } = useNavigation();
  return (
    <Touchable
      effect="opacity"
      minWidth={44}
      minHeight={44}
      paddingX="siblingSpace"
      alignChildren="center"
      contentPosition="center"
      accessibilityRole="button"
      accessibilityLabel="close button"
      onInteraction={goBackWithinSite}
    >
      <Text color="copyDarkBackground" fontSize="subheading" fontVariation="700">
        {LocalisedString('promotions.modalCloseButtonOverride')}
      </Text>
    </Touchable>
  );
}

function PromotionsQuorvelProScreenContent() {
  const isLoggedOut = useStateSelector(getLoginStatus) === AuthLoginStatus.LOGGED_OUT;
  const isUnknown = useStateSelector(selectQvProStatus) === undefined;
  const { enabled: isOffered } = useQvProFeatureFlag();
  // Who opens the page with the app is logged in before the service has answered.
  const isAwaited = useStillWaiting(isOffered && isUnknown && !isLoggedOut ? 'membership' : undefined);
  const isLocated = useStateSelector(selectIsLocated);
  const promoCode = useStateSelector(selectQvProPromoCode);
  const content = useStateSelector(selectQvProProgramPageContent);
  if (isAwaited) return <MembershipProgress />;
  if (isLoggedOut || !content) {
    return (
      <Column fill backgroundColor="screen">
        {isLoggedOut ? (
          <MembershipLogIn />
        ) : (
          <ScreenEmptyState
            titleCopy="promotions.quorvelPro.unableToFetchProgramContent.title"
            subtitleCopy="promotions.quorvelPro.unableToFetchProgramContent.body"
            buttonCopy="promotions.quorvelPro.unableToFetchProgramContent.button"
            buttonShouldNavigateBack
          />
        )}
      </Column>
    );
  }
  if (!isLocated) return <MembershipLocation />;
  return promoCode ? <QVProProgramContent content={content} /> : <MembershipProgress />;
}

/** All about the paid membership. */
export default function PromotionsQuorvelProScreen() {
  return (
    <QVScreenBase safePaddingBottom={false} backgroundColor="qvProProgramHeaderTint">
      <QVScreenBaseHeader>
        <ModalHeader
          title={LocalisedString('promotions.quorvelPro.modalTitle')}
          showDivider={false}
          backgroundColor="transparent"
          fontColor="copyDarkBackground"
          closeElement={<ModalCloseButton />}
        />
      </QVScreenBaseHeader>
      <QVScreenBaseBody>
        <PromotionsQuorvelProScreenContent />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
