import { useState } from 'react';
import { GeneralDelete } from '#/design-system/talvora/icon/generalIcons';
import { Icon, Touchable } from '#/design-system/talvora';
import type { SharedBetPart } from '#/services/sharedBets/sharedBetsMethods';
import { alertWindow } from '#/shell/alertWindow';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { addToPassTheLegThunk, removeFromPassTheLegThunk } from '../legs/legThunks';

interface DeleteButtonProps {
  collabBetSlipId: string;
  part: SharedBetPart;
  /** What the leg is called on screen. */
  name: string;
}

const TOUCH_SLOP = 12;

/** Takes the customer's own leg off, once they have confirmed it. The toast that tells of it has a way back. */
export function PassTheLegSlipBetLegListItemDeleteButton({
  collabBetSlipId,
  part: { marketId, selectionId },
  name,
}: DeleteButtonProps) {
  const dispatch = useStoreDispatch();
  const [isDeleting, setIsDeleting] = useState(false);
  const copy = QVLocalisedString('passTheLeg.groupBuildCard.deleteConfirmation');

  function remove() {
    const leg = { collabBetSlipId, marketId, selectionId };
    setIsDeleting(true);
    void dispatch(
      removeFromPassTheLegThunk({
        ...leg,
        callback: () => setIsDeleting(false),
        onPress: () => void dispatch(addToPassTheLegThunk({ ...leg, hideButtonText: true })),
      }),
    );
  }
  const askFirst = () =>
    alertWindow(copy.title, copy.message, [
      { text: copy.cancel, style: 'cancel' },
      { text: copy.remove, style: 'destructive', onPress: remove },
    ]);
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={`${copy.remove} ${name}`}
      accessibilityState={{ disabled: isDeleting }}
      disabled={isDeleting}
      hitSlop={TOUCH_SLOP}
      testID="delete-button"
      onPress={askFirst}
    >
      <Icon as={GeneralDelete} size="sm" color={isDeleting ? 'contentDisabled' : 'systemImportantContentAccent'} />
    </Touchable>
  );
}
