import { useState } from 'react';
import { prepareLayoutTransition } from '#/design-system/sportsbook/motion/prepareLayoutTransition';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { logLineControlsExpandedThunk } from '../../analytics/cardEvents';
import { CardType } from '../../model/cards/cardTypes';

/**
 * Of a card's bets at most one has its line's editor open: at first the uppermost, and again when the card is about
 * another player or part of the game.
 */
export function useLineEditor(firstId: string | undefined, subject: readonly (string | undefined)[]) {
  const dispatch = useStoreDispatch();
  const key = [firstId, ...subject].join();
  const [editor, setEditor] = useState({ key, openId: firstId });
  if (editor.key !== key) setEditor({ key, openId: firstId });
  return {
    openId: editor.openId,
    toggle(id: string, subCardType: string | undefined) {
      const isOpen = editor.openId === id;
      prepareLayoutTransition();
      setEditor({ key, openId: isOpen ? undefined : id });
      if (!isOpen) dispatch(logLineControlsExpandedThunk({ cardType: CardType.PlayerProps, subCardType }));
    },
  };
}
