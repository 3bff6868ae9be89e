import { HostType } from '#/config/environment/hostTypes';
import { getCountryFromSportsbookRegion } from '#/config/environment/regions';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { SelectionSourceKinds } from '#/navigation/quickLinks/selectionMaker';
import { addReferencedSelections } from '#/markets/selections/references/addReferencedSelections';
import { getQueryParamsFromUrl } from '#/navigation/urls/queryParams';
import type { AppThunk } from '#/store/storeTypes';
import { rebuildLink } from './buildDeepLink';
import { describeSharer, getSelectionsFromParams, type SharedBetParams } from './sharedBetParams';

/** A short link has only a code in place of the selections. */
const resolveShortLink =
  (params: SharedBetParams): AppThunk<Promise<SharedBetParams & { deepLinkUrl?: string }>> =>
  async (_dispatch, _getState, { methods }) => {
    const { shareCode } = params;
    if (typeof shareCode !== 'string' || getSelectionsFromParams(params).length > 0) return params;
    try {
      const { url = '' } = await methods[HostType.SHARE_BET].getSelectionsFromURL(shareCode).promise;
      return { ...getQueryParamsFromUrl(url), deepLinkUrl: url };
    } catch {
      return params;
    }
  };

/** Puts a bet on the betslip that somebody has shared. Resolves to false when the customer was told that it can't be. */
export const addSharedBet =
  (params: SharedBetParams): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const link = await dispatch(resolveShortLink(params));
    const country = getCountryFromSportsbookRegion(getSportsbookRegion(getState()));
    const { shareBetId, socialSharerAccountId, marketIdHash } = describeSharer(link);
    return dispatch(
      addReferencedSelections(getSelectionsFromParams(link), {
        selectionSource: { kind: SelectionSourceKinds.DEEPLINK, shareBetId },
        deepLinkUrl: link.deepLinkUrl ?? rebuildLink(country, link),
        socialSharerAccountId,
        marketIdHash,
      }),
    );
  };
