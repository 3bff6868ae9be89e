import { type Ref, useRef, useState } from 'react';
import { PopularCard } from '#/content-components/tiles/PopularCard';
import { type BottomSheetHandle, QVMaxHeightBottomSheetModal } from '#/design-system/sheets/bottomSheet';
import { SheetTitle } from '#/design-system/sheets/bottomSheet/SheetTitle';
import { Box } from '#/design-system/talvora';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';
import { PopularCardRenderer } from './PopularCardRenderer';
import { usePopularCard } from './usePopularCard';

interface ShownCard {
  bo: BettingOpportunity;
  position: number;
}

interface ExpandedCardModalProps {
  bottomSheetModalRef: Ref<BottomSheetHandle>;
  /** The card that the customer asked to see whole. */
  shown: ShownCard | undefined;
  onClose(): void;
}

const titles = {
  PARLAY: 'bettingOpportunity.viewMoreLegs.modalHeader.parlay',
  SGP: 'bettingOpportunity.viewMoreLegs.modalHeader.sgp',
} as const;

function ExpandedCard({ bo, position, onClose }: ShownCard & { onClose(): void }) {
  const { model } = usePopularCard(bo, position, onClose);
  return <PopularCard {...model} isExpandedCard />;
}

/** A sheet with every leg of a card. */
const ExpandedCardModal = ({ bottomSheetModalRef, shown, onClose }: ExpandedCardModalProps) => (
  <QVMaxHeightBottomSheetModal
    bottomSheetModalRef={bottomSheetModalRef}
    showHandle
    handleComponent={() => (
      <SheetTitle
        title={shown && shown.bo.type !== 'SGP_PLUS' ? QVLocalisedString(titles[shown.bo.type]) : ''}
        closeText={QVLocalisedString('modal.closeButton.title')}
        onClose={onClose}
      />
    )}
  >
    <Box width="100%" bg="backgroundBase" p="space4" pb="space8">
      {shown && <ExpandedCard {...shown} onClose={onClose} />}
    </Box>
  </QVMaxHeightBottomSheetModal>
);

/** Draws these cards, which a press shows whole, and the sheet that goes with them. */
export function useCardSheet(cards: readonly BettingOpportunity[]) {
  const [shown, setShown] = useState<ShownCard>();
  // One that isn't offered any more stays as it was last.
  const current = cards.find(({ bettingOpportunityId }) => bettingOpportunityId === shown?.bo.bettingOpportunityId);
  if (shown && current && current !== shown.bo) setShown({ ...shown, bo: current });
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
