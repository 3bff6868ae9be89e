import { useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { getCountryFromSportsbookRegion } from '#/config/environment/regions';
import { getSportsbookRegion, getUserId } from '#/config/session/sessionSelectors';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import { useStateSelector } from '#/store/useStateSelector';
import { buildShareableUrl, type SharedSelection } from './shareLink';

export interface ShareUrl {
  url: string;
  /** Names the link in reports. */
  shareCode?: string;
}

/** The button can't be pressed meanwhile, and the long link is as good. */
const LONGEST_SHORTENING_IN_MS = 5_000;

/** The link to a placed bet, shortened when it is asked for. Without a customer there is none. */
export function useSyncShareBetURL(selections: readonly SharedSelection[]) {
  const { methods } = useDependencies();
  const [loading, setLoading] = useState(false);
  const userId = useStateSelector(getUserId);
  const country = getCountryFromSportsbookRegion(useStateSelector(getSportsbookRegion));
  const link = userId && selections.length > 0 ? buildShareableUrl(userId, selections, country) : undefined;

  async function getShareURL(): Promise<ShareUrl> {
    if (!link) throw new Error('There is nothing to share');
    setLoading(true);
    try {
      const { url = link.url, shareCode } = await withTimeLimit(
        methods[HostType.SHARE_BET].getShortenURL({ url: link.url }),
        LONGEST_SHORTENING_IN_MS,
      );
      return { url, shareCode };
    } catch {
      // The long link leads to the same bet.
      return { url: link.url };
    } finally {
      setLoading(false);
    }
  }
  return { getShareURL, loading, shareBetId: link?.shareBetId, marketHash: link?.marketHash };
}
