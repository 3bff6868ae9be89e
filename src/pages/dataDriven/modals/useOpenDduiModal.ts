import { RouteNames } from '#/config/routes/routeNames';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { dataDrivenUiControllerSliceActions } from '../../model/dataDrivenUiControllerSlice';
import { ComponentKeys, type DataDrivenUiModalType } from '../screenState/pageVocabulary';

/** What a sheet over a page shows. It lies in the store: a route carries only the sheet's name. */
export interface DataDrivenUiModalEntry {
  showModal: boolean;
  modalContent?: Readonly<Record<string, unknown>>;
  title: string;
}

interface ModalRequest {
  type: DataDrivenUiModalType;
  modalContent: DataDrivenUiModalEntry['modalContent'];
  title?: string;
  /** Prices in the sheet do what they do on the page that opened it. */
  sourceRoute?: string;
}

export function useOpenDduiModal() {
  const dispatch = useStoreDispatch();
  const { navigate } = useNavigation();
  return ({ type, modalContent = {}, title = '', sourceRoute }: ModalRequest) => {
    const entry: DataDrivenUiModalEntry = { showModal: true, modalContent, title };
    dispatch(
      dataDrivenUiControllerSliceActions.setDataDrivenUiSharedState({
        key: ComponentKeys.DDUI_MODAL,
        dataDrivenUiKey: RouteNames.DDUI_MODAL,
        value: { [type]: entry },
      }),
    );
    const params = { componentKey: ComponentKeys.DDUI_MODAL, modalComponentKey: type };
    navigate(RouteNames.DDUI_MODAL, sourceRoute === undefined ? params : { ...params, sourceRoute });
  };
}
