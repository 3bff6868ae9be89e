import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { PRIMARY_WEB_HOST } from '#/config/urls/primaryWebHost';
import { FullScreenProgressView } from '#/design-system/shared/progress/FullScreenProgressView';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Button, Flex, Image } from '#/design-system/talvora';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { useNavigation } from '#/navigation/router/useNavigation';
import { openExternalUrl } from '#/shell/openExternalUrl';
import { PassTheLegGateKeeping } from '../PassTheLegGateKeeping';
import { HOW_IT_WORKS_IMAGE_URL, HOW_IT_WORKS_INSTRUCTIONS_URL } from '../pictures';

const usualTerms = `https://${PRIMARY_WEB_HOST}/promotions/PTLSTATIC`;

/** Nothing where the experiment runs and names no address. */
function usePassTheLegTermsAndConditionsUrl(): string | undefined {
  const payload = useFeatureFlag(Multivariant.PLIM_PASS_THE_LEG_TERMS_AND_CONDITIONS_URL);
  return payload ? payload.url : usualTerms;
}

function TermsLink() {
  const { router } = useDependencies();
  const url = usePassTheLegTermsAndConditionsUrl();
  if (!url) return null;
  function open(address: string) {
    const page = router.internalNavigationForUrl(address);
    if (page?.name === RouteNames.PROMOTION_DETAILS) router.router.navigate(page.name, page.params);
    else void openExternalUrl(address);
  }
  return (
    <Button
      variant="tertiary"
      label={QVLocalisedString('passTheLeg.howItWorks.termsAndConditions.title')}
      onPress={() => open(url)}
    />
  );
}

const PassTheLegHowItWorksScreenContent = () => (
  <ScrollView contentContainerStyle={{ padding: 16 }}>
    <Flex direction="column" gap="space4" width="100%" maxWidth={480} alignSelf="center">
      <Image
        src={HOW_IT_WORKS_IMAGE_URL}
        style={{ width: '100%', aspectRatio: 4, borderRadius: 8 }}
        resizeMode="cover"
        aria-hidden
      />
      <Image
        src={HOW_IT_WORKS_INSTRUCTIONS_URL}
        style={{ width: '100%', aspectRatio: 800 / 1307 }}
        resizeMode="contain"
        // The picture consists of words.
        alt={QVLocalisedString('passTheLeg.howItWorks.steps')}
      />
      <TermsLink />
    </Flex>
  </ScrollView>
);

/** Explains group builds, and leads to their terms. */
export default function PassTheLegHowItWorksScreen() {
  const { goBackWithinSite } = useNavigation();
  return (
    <QVScreenBase>
      <QVScreenBaseHeader>
        <ModalHeader
          title={QVLocalisedString('passTheLeg.howItWorks.title')}
          height={50}
          closeButtonAction={goBackWithinSite}
        />
      </QVScreenBaseHeader>
      <QVScreenBaseBody>
        <PassTheLegGateKeeping Loading={<FullScreenProgressView />}>
          <PassTheLegHowItWorksScreenContent />
        </PassTheLegGateKeeping>
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
