/*
 * Renders a group's title and, for group types listed in HELP_MODAL_MAPPING, a help modal that the
 * title can open. Opening and closing each set the local state and log the event with the group's
 * type.
 */
import { type ComponentType, useState } from 'react';
import type { BuilderCard } from '#/services/betBuilder/experienceDocuments';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { logOBPModalDismissedThunk, logOBPModalViewedThunk } from '../../analytics/cardEvents';
import { Title } from '../frame/Title';
import { type HelpModalProps, PlayerCombosHelpModal } from '../playerCombos/PlayerCombosHelpModal';
import { getCardGroupTitleAccessibilityLabel } from './groupTitles';
import type { BuilderGroup } from './listItems';

/** What explains a kind of group that doesn't explain itself. */
const HELP_MODAL_MAPPING: Readonly<Partial<Record<string, ComponentType<HelpModalProps>>>> = {
  PLAYER_COMBOS: PlayerCombosHelpModal,
};

interface GroupTitleProps {
  group: BuilderGroup;
  /** The one that shows. */
  card: BuilderCard;
}

/** What a group of cards is about, with help where there is some. */
export function GroupTitle({ group: { title, type }, card }: GroupTitleProps) {
  const dispatch = useStoreDispatch();
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  // Undefined for a type without help. Such a group gets a plain title, with no showInfoModal and
  // no modal.
  const HelpModal = HELP_MODAL_MAPPING[type];
  // Takes the shown card's title as well, so the label changes with the chosen pill.
  const accessibilityLabel = getCardGroupTitleAccessibilityLabel(title, card.title);
  if (!HelpModal) return <Title title={title} accessibilityLabel={accessibilityLabel} />;
  return (
    <>
      <Title
        title={title}
        accessibilityLabel={accessibilityLabel}
        cardType={card.type}
        showInfoModal={() => {
          setIsHelpOpen(true);
          dispatch(logOBPModalViewedThunk({ type }));
        }}
      />
      <HelpModal
        show={isHelpOpen}
        requestToHide={() => {
          // The modal doesn't hide itself through its own state here: show follows isHelpOpen,
          // which has to be reset for it to close.
          setIsHelpOpen(false);
          dispatch(logOBPModalDismissedThunk({ type }));
        }}
      />
    </>
  );
}
