import { useEffect } from 'react';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { getKnownStateByCode, getKnownStates, hasCasinoCrossSell } from '#/config/staticConfig/siteDataSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { PromotionHubTabKeys, promotionsActions, tabRecords } from '../model/promotionsSlice';

const withoutCasino = tabRecords.filter(({ id }) => id !== PromotionHubTabKeys.CASINO);

/** The promotions of the casino have their tab where the region has a casino. */
export function useInitialiseCasinoTab() {
  const dispatch = useStoreDispatch();
  const hasCasino = useStateSelector(hasCasinoCrossSell);
  const isKnown = useStateSelector(
    (state) => getKnownStateByCode(getKnownStates(state), getSportsbookRegion(state)) !== undefined,
  );
  useEffect(() => {
    if (isKnown) dispatch(promotionsActions.updateTabRecords(hasCasino ? tabRecords : withoutCasino));
  }, [isKnown, hasCasino, dispatch]);
}

export function PromotionsScreenOrchestration() {
  useInitialiseCasinoTab();
  return null;
}
