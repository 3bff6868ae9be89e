import { useState } from 'react';
import { prepareLayoutTransition } from '#/design-system/sportsbook/motion/prepareLayoutTransition';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { logLineControlsExpandedThunk } from '../../analytics/cardEvents';
import { CardType } from '../../model/cards/cardTypes';

/** Of a card's bets at most one has its line's editor open: at first the uppermost, and again for each new key. */
export function useLineEditor(firstId: string | undefined, key = '') {
  const dispatch = useStoreDispatch();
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
