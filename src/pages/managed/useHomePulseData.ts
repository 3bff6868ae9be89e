import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { PULSE_PAGE_TYPES } from '#/event/pulse/pulseItems';
import { usePulseData } from '#/event/pulse/usePulseData';
import type { ContentRow } from '#/markets/model/rows/contentRows';
import { EventContentDisplayTypes } from '#/services/documents/content';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { homeCMPContentActions } from '../model/homeCMPContentSlice';

/** Loads the recommended bets of the home page for a page that has a place for them. */
export function useHomePulseData(rows: readonly ContentRow[]) {
  const dispatch = useStoreDispatch();
  const isOn = useFeatureFlag(Flag.VORN_CONTEXTUAL_PULSE_HOME_PAGE_1_86);
  usePulseData({
    pageType: PULSE_PAGE_TYPES.home,
    location: RouteNames.HOME,
    enabled: isOn && rows.some(({ type }) => type === EventContentDisplayTypes.HomePulse),
    onLoadData: (pulse) => dispatch(homeCMPContentActions.homeReceivePulseData(pulse)),
  });
}
