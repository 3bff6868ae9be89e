import { type ComponentType, useEffect, useEffectEvent, useRef } from 'react';
import { AuthLoginStatus } from '#/account/model/accountSlice';
import { getLoginStatus } from '#/config/session/sessionSelectors';
import { RouteNames } from '#/config/routes/routeNames';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import {
  dataDrivenUiControllerSliceActions,
  getDataDrivenUiStoredState,
} from '../../model/dataDrivenUiControllerSlice';
import type { DataDrivenUiModalEntry } from './useOpenDduiModal';
import { DataDrivenUiModalType } from '../screenState/pageVocabulary';
import { FullMarketModalContent } from './FullMarketModalContent';
import { GridModalContent } from './GridModalContent';
import { MarketInfoModalContent } from './MarketInfoModalContent';

const modalComponentMap: Readonly<Record<string, ComponentType<{ modalContent: never }> | undefined>> = {
  [DataDrivenUiModalType.MARKET_INFO]: MarketInfoModalContent,
  [DataDrivenUiModalType.FULL_MARKET_LAYOUT]: FullMarketModalContent,
  [DataDrivenUiModalType.GRID_MODAL]: GridModalContent,
};

const unsettledLogins: readonly unknown[] = [AuthLoginStatus.INITIALISING, AuthLoginStatus.LOGGING_IN];

/** Opens over a page and shows more of one of its items. What it shows lies in the store. */
export default function DDUIModal() {
  const { componentKey = '', modalComponentKey = '' } = useScreenRouteParams<{
    componentKey?: string;
    modalComponentKey?: string;
  }>();
  const { goBackWithinSite } = useNavigation();
  const dispatch = useStoreDispatch();
  const isUnsettled = unsettledLogins.includes(useStateSelector(getLoginStatus));
  const entries = useStateSelector(getDataDrivenUiStoredState(RouteNames.DDUI_MODAL, componentKey));
  const entry = (entries as Record<string, DataDrivenUiModalEntry | undefined> | undefined)?.[modalComponentKey];
  const { showModal = false, modalContent = {}, title = '' } = entry ?? {};
  const Content = modalComponentMap[modalComponentKey];
  const isShown = showModal && Object.keys(modalContent).length > 0 && Content !== undefined;

  const isClosed = useRef(false);
  const close = useEffectEvent(() => closeOnce());
  function closeOnce() {
    if (isClosed.current) return;
    isClosed.current = true;
    const value = { [modalComponentKey]: {} };
    dispatch(
      dataDrivenUiControllerSliceActions.setDataDrivenUiSharedState({
        key: componentKey,
        dataDrivenUiKey: RouteNames.DDUI_MODAL,
        value,
      }),
    );
    goBackWithinSite();
  }
  useEffect(() => {
    if (isUnsettled || !isShown) close();
  }, [isUnsettled, isShown]);

  if (!isShown) return null;
  return (
    <QVScreenBase hideGeoComply>
      <QVScreenBaseHeader>
        <ModalHeader title={title} closeButtonAction={closeOnce} />
      </QVScreenBaseHeader>
      <QVScreenBaseBody>
        <Content modalContent={modalContent as never} />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
