import type { ComponentType } from 'react';
import { type HelpModalProps, PlayerCombosHelpModal } from '../playerCombos/PlayerCombosHelpModal';

/** What explains a kind of group that doesn't explain itself. */
export const HELP_MODAL_MAPPING: Readonly<Partial<Record<string, ComponentType<HelpModalProps>>>> = {
  PLAYER_COMBOS: PlayerCombosHelpModal,
};
