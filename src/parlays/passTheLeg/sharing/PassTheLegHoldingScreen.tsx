import { HoldingPage } from '#/betslip/sharing/received/HoldingPage';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { safeDecodeURIComponent } from '#/config/urls/safeDecode';
import { usePageTrust } from '#/config/urls/usePageTrust';
import { Redirect } from '#/navigation/links/Redirect';
import { ownPageForm } from '#/navigation/routes/linkParams';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';

/** Leads on to a group build in the app. Whoever has made the link, the button is the app's own, and leads nowhere else. */
export default function PassTheLegHoldingScreen() {
  const { deepLinkUrl = '' } = useScreenRouteParams<{ deepLinkUrl?: string }>();
  const isOffered = useFeatureFlag(Flag.PLIM_PASS_THE_LEG_HOLDING);
  const isTrusted = usePageTrust();
  const link = safeDecodeURIComponent(deepLinkUrl);
  if (!isOffered || !ownPageForm(link, isTrusted)) return <Redirect route={RouteNames.HOME} />;
  return <HoldingPage copy={QVLocalisedString('passTheLeg.holdingScreen')} link={link} />;
}
