import type { Ref } from 'react';
import { PopularCard } from '#/content-components/tiles/PopularCard';
import { type BottomSheetHandle, QVMaxHeightBottomSheetModal } from '#/design-system/sheets/bottomSheet';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { Box } from '#/design-system/talvora';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';
import { usePopularCard } from './usePopularCard';

interface ExpandedCardModalProps {
  bottomSheetModalRef: Ref<BottomSheetHandle>;
  /** The card that the customer asked to see whole. */
  shown: { bo: BettingOpportunity; position: number } | undefined;
  onClose(): void;
}

const titles = {
  PARLAY: 'bettingOpportunity.viewMoreLegs.modalHeader.parlay',
  SGP: 'bettingOpportunity.viewMoreLegs.modalHeader.sgp',
} as const;

function ExpandedCard({ bo, position, onClose }: NonNullable<ExpandedCardModalProps['shown']> & { onClose(): void }) {
  const { model } = usePopularCard(bo, position, onClose);
  return <PopularCard {...model} isExpandedCard />;
}

/** A sheet with every leg of a card. */
export const ExpandedCardModal = ({ bottomSheetModalRef, shown, onClose }: ExpandedCardModalProps) => (
  <QVMaxHeightBottomSheetModal bottomSheetModalRef={bottomSheetModalRef} showHandle={false}>
    <ModalHeader
      title={shown && shown.bo.type !== 'SGP_PLUS' ? QVLocalisedString(titles[shown.bo.type]) : ''}
      alignHeader="center"
      closeButtonText="modal.closeButton.title"
      closeButtonAction={onClose}
    />
    <Box width="100%" bg="backgroundBase" p="space4" pb="space8">
      {shown && <ExpandedCard {...shown} onClose={onClose} />}
    </Box>
  </QVMaxHeightBottomSheetModal>
);
