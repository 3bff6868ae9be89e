import { useEffect, useState } from 'react';
import { Button } from '#/design-system/talvora';
import { useHandleAddMarketToState } from '#/markets/selections/references/useAddToBetslip';
import { SelectionSourceKinds } from '#/navigation/quickLinks/selectionMaker';
import type { SharedBet } from '#/services/sharedBets/sharedBetsMethods';
import { useStateSelector } from '#/store/useStateSelector';
import { getMissing } from '../groupBuildRules';

const ADDED_LASTS_IN_MS = 3000;
const keys = 'passTheLeg.legSlip.addToBetslipButton';

function describeMissing(sharedBet: SharedBet | undefined): string | undefined {
  const missing = getMissing(sharedBet);
  const { legCount, friendCount } = missing;
  if (legCount && friendCount) return QVLocalisedString(`${keys}.required.participantsAndLegs`, missing);
  if (friendCount) return QVLocalisedString(`${keys}.required.participants`, { friendCount });
  return legCount ? QVLocalisedString(`${keys}.required.legs`, { legCount }) : undefined;
}

function useAddToBetslipViaPassTheLeg(collabBetSlipId: string) {
  const addToBetslip = useHandleAddMarketToState({
    selectionSource: { kind: SelectionSourceKinds.PASS_THE_LEG, collabBetSlipId },
    socialSharerAccountId: collabBetSlipId,
  });
  return ({ legs = [] }: SharedBet) =>
    addToBetslip(
      legs.flatMap(({ parts = [] }) => parts.map(({ marketId, selectionId }) => ({ marketId, selectionId }))),
    );
}

/** Copies all legs onto the customer's own betslip, once enough friends have added enough of them. */
export function AddToBetSlipButton({ sharedBet }: { sharedBet: SharedBet | undefined }) {
  const collabBetSlipId = sharedBet?.id ?? '';
  const addToBetslip = useAddToBetslipViaPassTheLeg(collabBetSlipId);
  const [isBusy, setIsBusy] = useState(false);
  // A leg that the customer has just taken off would go along, and one that they have just added would be missing.
  const isChanging = useStateSelector(
    ({ passTheLeg }) => (passTheLeg.sharedBets[collabBetSlipId]?.pendingOperations ?? []).length > 0,
  );
  const [isAdded, setIsAdded] = useState(false);
  useEffect(() => {
    if (!isAdded) return undefined;
    const timer = setTimeout(() => setIsAdded(false), ADDED_LASTS_IN_MS);
    return () => clearTimeout(timer);
  }, [isAdded]);

  async function add() {
    if (!sharedBet || isBusy) return;
    setIsBusy(true);
    try {
      // Refused, the customer reads why in a dialog.
      setIsAdded((await addToBetslip(sharedBet)) !== false);
    } finally {
      setIsBusy(false);
    }
  }
  const missing = describeMissing(sharedBet);
  return (
    <Button
      variant="secondary"
      size="small"
      fill
      label={QVLocalisedString(isAdded ? `${keys}.titleAdded` : `${keys}.title`)}
      description={missing}
      disabled={missing !== undefined}
      loading={isBusy || isChanging}
      onPress={() => void add()}
    />
  );
}
