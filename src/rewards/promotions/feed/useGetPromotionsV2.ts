import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { promotionsActions } from '../../model/promotionsSlice';
import { usePromotionsFeed } from './usePromotionsFeed';
import { usePromotionSwitches } from './usePromotionSwitches';

export interface PromotionsPage {
  context: string;
  customPageId?: string;
  sportId?: number | string;
}

/** Keeps the promotions of a page in the store, with their places on it. */
export function useGetPromotionsV2({ context, customPageId, sportId }: PromotionsPage) {
  const { methods } = useDependencies();
  const dispatch = useStoreDispatch();
  const request = {
    ...usePromotionSwitches(),
    context,
    customPageId: context === 'customPage' ? customPageId : undefined,
    sportId: context === 'sportPage' ? sportId : undefined,
  };
  return usePromotionsFeed({
    start: () => methods[HostType.PAPI].getPromotionsV2.fetch(request),
    requestKey: JSON.stringify(request),
    onAnswer: (page) => dispatch(promotionsActions.receiveGetPromotionsV2(page)),
  });
}
