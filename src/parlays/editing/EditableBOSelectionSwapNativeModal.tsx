import { isMobileWeb } from '#/config/platform/platformChecks';
import { useLayer, useScreenBelow } from '#/design-system/layers/useLayer';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getCurrentEditableMarketName, getEditedBet, getOpenedLeg } from '../model/editedBet';
import { parlayHubActions } from '../model/parlayHubSlice';
import { EditableSelections } from './EditableSelections';

/** What else a leg can be. On the web page it stands in the place of the legs, not over them. */
export default function EditableBOSelectionSwapNativeModal() {
  const dispatch = useStoreDispatch();
  const { goBackWithinSite } = useNavigation();
  const marketName = useStateSelector(getCurrentEditableMarketName);
  const bet = useStateSelector(getEditedBet);
  const { marketId, selectionId } = useStateSelector(getOpenedLeg);
  function close() {
    if (!isMobileWeb) goBackWithinSite();
    dispatch(parlayHubActions.closeSelectionSwapPage());
  }
  useLayer(isMobileWeb, close, useScreenBelow());
  return (
    <QVScreenBase hideGeoComply backgroundColor="content">
      <QVScreenBaseHeader>
        <ModalHeader title={marketName} closeButtonAction={close} />
      </QVScreenBaseHeader>
      <QVScreenBaseBody>
        {bet && marketId !== undefined && selectionId !== undefined && (
          <EditableSelections bet={bet} current={{ marketId, selectionId }} onSwapped={close} />
        )}
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
