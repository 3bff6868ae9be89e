import { BetModule } from '#/analytics';
import { ShareSheet } from '#/betslip/sharing/sheet/ShareSheet';
import { RouteNames } from '#/config/routes/routeNames';
import { getUserId } from '#/config/session/sessionSelectors';
import { appendQuery } from '#/config/urls/appendQuery';
import { PRIMARY_WEB_HOST } from '#/config/urls/primaryWebHost';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { findPage } from '#/navigation/routes/pageTable';
import { useStateSelector } from '#/store/useStateSelector';

const getShareLink = (collabBetSlipId: string) =>
  appendQuery(`https://${PRIMARY_WEB_HOST}${findPage(RouteNames.PASS_THE_LEG)?.path}`, { collabBetSlipId });

/** The ways to invite friends to a group build. */
export default function PassTheLegShareScreen() {
  const { collabBetSlipId: id = '' } = useScreenRouteParams<{ collabBetSlipId?: string }>();
  const userId = useStateSelector(getUserId);
  return (
    <ShareSheet
      title="Share Pass The Leg"
      message={QVLocalisedString('passTheLeg.share.message')}
      url={getShareLink(id)}
      module={BetModule.PASS_THE_LEG}
      betId={id}
      shareBetId={id}
      shareCode={id}
      marketIdHash={id}
      userId={userId}
    />
  );
}
