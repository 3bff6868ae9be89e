import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useRewardAnnotations } from '#/rewards/sheet/useRewardAnnotations';
import {
  CLOSED_REWARDS_SHEET,
  createOpenRewardSheet,
  type RewardsSheetState,
  useRewardsSheet,
} from '#/rewards/sheet/useRewardsSheet';
import type { AppDispatch } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import {
  dataDrivenUiControllerSliceActions,
  getDataDrivenUiStoredState,
} from '../../model/dataDrivenUiControllerSlice';
import { ComponentKeys, DataDrivenUiBottomSheetType } from '../screenState/pageVocabulary';

type SheetsOfPage = Partial<Record<DataDrivenUiBottomSheetType, RewardsSheetState>>;

/** Any row of a page can open its sheet: its state lies beside the page's other shared state. */
const storeSheet = (dispatch: AppDispatch, dataDrivenUiKey: string) => (sheet: RewardsSheetState) => {
  const value: SheetsOfPage = { [DataDrivenUiBottomSheetType.REWARDS]: sheet };
  dispatch(
    dataDrivenUiControllerSliceActions.setDataDrivenUiSharedState({
      key: ComponentKeys.DDUI_BOTTOM_SHEET,
      dataDrivenUiKey,
      value,
    }),
  );
};

/** The rewards sheet of a page that the gateway lays out. */
export function useRewardsSheetController(dataDrivenUiKey: string) {
  const dispatch = useStoreDispatch();
  const sheets = useStateSelector(getDataDrivenUiStoredState(dataDrivenUiKey, ComponentKeys.DDUI_BOTTOM_SHEET));
  const sheet = (sheets as SheetsOfPage | undefined)?.[DataDrivenUiBottomSheetType.REWARDS] ?? CLOSED_REWARDS_SHEET;
  return useRewardsSheet(sheet, storeSheet(dispatch, dataDrivenUiKey));
}

/** For rows of such a page: the rewards that can be used on their markets, whose press opens the page's sheet. */
export function useRewardAnnotationsOfPage(dataDrivenUiKey: string) {
  const { analytics } = useDependencies();
  const dispatch = useStoreDispatch();
  return useRewardAnnotations(createOpenRewardSheet(analytics, storeSheet(dispatch, dataDrivenUiKey)));
}
