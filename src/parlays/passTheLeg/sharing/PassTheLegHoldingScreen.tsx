import { HoldingPage } from '#/betslip/sharing/received/HoldingPage';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { parseAddress } from '#/config/urls/parseAddress';
import { safeDecodeURIComponent } from '#/config/urls/safeDecode';
import { Redirect } from '#/navigation/links/Redirect';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';

/** The link comes from outside: one of another scheme could run as a script. */
function readWebAddress(deepLinkUrl: string): string | undefined {
  const address = safeDecodeURIComponent(deepLinkUrl);
  return /^https?:$/.test(parseAddress(address)?.protocol ?? '') ? address : undefined;
}

/** Leads on to a group build in the app. */
export default function PassTheLegHoldingScreen() {
  const { deepLinkUrl = '' } = useScreenRouteParams<{ deepLinkUrl?: string }>();
  const isOffered = useFeatureFlag(Flag.PLIM_PASS_THE_LEG_HOLDING);
  const link = isOffered ? readWebAddress(deepLinkUrl) : undefined;
  if (!link) return <Redirect route={RouteNames.HOME} />;
  return <HoldingPage copy={QVLocalisedString('passTheLeg.holdingScreen')} link={link} />;
}
