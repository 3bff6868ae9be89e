import { isMobileWeb } from '#/config/platform/platformChecks';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getEditedBet, getOpenedLeg } from '../model/editedBet';
import { parlayHubActions } from '../model/parlayHubSlice';
import EditableBOSelectionSwapNativeModal from './EditableBOSelectionSwapNativeModal';
import { EditableBettingOpportunities } from './EditableBettingOpportunities';

/** Where a customer makes a popular bet their own. */
export default function EditableBOOverviewNativeModal() {
  const dispatch = useStoreDispatch();
  const { goBackWithinSite } = useNavigation();
  const bet = useStateSelector(getEditedBet);
  const isLegOpen = useStateSelector((state) => getOpenedLeg(state).marketId !== undefined);
  function close() {
    goBackWithinSite();
    dispatch(parlayHubActions.setIsEditableModalClosed());
  }
  if (isMobileWeb && isLegOpen) return <EditableBOSelectionSwapNativeModal />;
  return (
    <QVScreenBase hideGeoComply backgroundColor="content">
      <QVScreenBaseHeader>
        <ModalHeader title={QVLocalisedString('bettingOpportunity.editable.title')} closeButtonAction={close} />
      </QVScreenBaseHeader>
      <QVScreenBaseBody>{bet && <EditableBettingOpportunities bet={bet} onAdded={close} />}</QVScreenBaseBody>
    </QVScreenBase>
  );
}
