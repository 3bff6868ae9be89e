import axios from 'axios';
import { type CasinoPlace, getGameUrl, getLobbyBaseUrl } from '#/config/environment/casinoSites';
import type { CategoryGameDocument, CategoryPageBody } from '#/services/documents/casinoGames';
import { entriesWith, readAnswer } from '#/services/documents/readAnswer';
import type { OperationHandle } from '#/services/http/httpTypes';
import { type CasinoGameBadgeType, findBadgeType } from '../badgeConfig';
import { casinoHeaders, casinoHttpClient } from '../casinoHttpClient';
import { waitForPictures } from '../waitForPictures';

export interface CategoryGame {
  id: string;
  /** What reports know it by; empty for a game that they don't know. */
  ganId: string;
  title: string;
  description: string;
  imageUrl: string;
  badgeType?: CasinoGameBadgeType;
  gameLink: string;
}

function toCategoryGame(place: CasinoPlace, { uid, data }: CategoryGameDocument): CategoryGame {
  return {
    id: uid,
    ganId: String(data.ganid ?? ''),
    title: data.display_name?.[0]?.text ?? '',
    description: data.native_description?.[0]?.text ?? '',
    imageUrl: data.flattened?.[0]?.image?.small?.url ?? '',
    badgeType: findBadgeType(data.label),
    gameLink: getGameUrl(place, uid),
  };
}

/** The games on one page of the casino's lobby. A page without any counts as one that could not be had. */
export function getCategoryGames(place: CasinoPlace, categoryName: string): OperationHandle<CategoryGame[]> {
  const cancelToken = axios.CancelToken.source();
  async function ask() {
    const { data } = await casinoHttpClient.get<unknown>(`${getLobbyBaseUrl(place)}/api/aggregation-data`, {
      headers: casinoHeaders(place),
      params: { platform: 'mobile', data: 'pageConfig', product: 'xsell', url: `/c/${categoryName}` },
      withCredentials: true,
      cancelToken: cancelToken.token,
    });
    const { pageConfig } = readAnswer<CategoryPageBody>(data, 'The casino', {});
    const items = pageConfig?.content?.data?.zones?.[0]?.data?.body?.[0]?.items ?? [];
    const games = entriesWith(items, 'uid', 'data').map((item) => toCategoryGame(place, item));
    if (games.length === 0) throw new Error('There are no games available in this category');
    await waitForPictures(games.map(({ imageUrl }) => imageUrl));
    return games;
  }
  return { promise: ask(), cancelToken };
}
