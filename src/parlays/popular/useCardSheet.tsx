import { useRef, useState } from 'react';
import type { BottomSheetHandle } from '#/design-system/sheets/bottomSheet';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';
import { ExpandedCardModal } from './ExpandedCardModal';
import { PopularCardRenderer } from './PopularCardRenderer';

/** Draws cards that a press shows whole, in the sheet that goes with them. */
export function useCardSheet() {
  const [shown, setShown] = useState<{ bo: BettingOpportunity; position: number }>();
  const sheet = useRef<BottomSheetHandle>(null);
  const drawCard = (bo: BettingOpportunity, index: number, isAlone: boolean) => (
    <PopularCardRenderer
      key={bo.bettingOpportunityId}
      bo={bo}
      position={index + 1}
      isAlone={isAlone}
      onViewAllLegs={() => {
        setShown({ bo, position: index + 1 });
        sheet.current?.present();
      }}
    />
  );
  const cardSheet = (
    <ExpandedCardModal bottomSheetModalRef={sheet} shown={shown} onClose={() => sheet.current?.dismiss()} />
  );
  return { drawCard, cardSheet };
}
