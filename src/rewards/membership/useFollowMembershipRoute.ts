import { checkForExternalUrl } from '#/navigation/links/checkForExternalUrl';
import { withoutBet } from '#/navigation/routes/linkParams';
import { useNavigation } from '#/navigation/router/useNavigation';
import { openExternalUrl } from '#/shell/openExternalUrl';
import type { MembershipRoute } from '../model/membershipContent';

/** Where a link of the membership leads: what analytics call it, and the way there. */
export function useFollowMembershipRoute() {
  const { navigate } = useNavigation();
  return ({ name, routeParams = {} }: MembershipRoute) => {
    const { url = '' } = routeParams;
    const isOutside = checkForExternalUrl(url);
    return {
      linkUrl: isOutside ? url : name,
      follow: () => (isOutside ? void openExternalUrl(url) : navigate(name, withoutBet(routeParams))),
    };
  };
}
