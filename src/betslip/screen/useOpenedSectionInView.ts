import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import type { FlatList } from 'react-native';
import { useStateSelector } from '#/store/useStateSelector';
import type { BetslipItem } from './sections/betslipItem';
import { VM } from './sections/VM';

const headers = [
  ['straightsExpanded', VM.StraightsExpanderHeader],
  ['sgpExpanded', VM.SameGameParlayExpanderHeader],
] as const;

/** A section at the end of the list opens behind what lies over it: the list scrolls up to the section's header. */
export function useOpenedSectionInView(list: RefObject<FlatList<BetslipItem> | null>, items: readonly BetslipItem[]) {
  const expanders = useStateSelector(({ betslip }) => betslip.betslipExpanders);
  const previous = useRef(expanders);
  const showOpened = useEffectEvent(() => {
    const opened = headers.find(([key]) => expanders[key] && !previous.current[key]);
    previous.current = expanders;
    const index = items.findIndex(({ type }) => type === opened?.[1]);
    if (index >= 0) list.current?.scrollToIndex({ index });
  });
  useEffect(() => showOpened(), [expanders]);
}
