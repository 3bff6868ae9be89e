import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import type { FlatList } from 'react-native';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { KeyboardAvoidingList } from '#/design-system/sportsbook';
import { useStateSelector } from '#/store/useStateSelector';
import { RemoveAllSelections } from '../deletion/RemoveAllSelections';
import { hasSGPError } from '../model/selectors/sgpSelectors';
import { betslipItemRenderer } from './cells/renderItem';
import type { BetslipItem } from './sections/betslipItem';
import { betslipItemKeyExtractor } from './sections/betslipItemKeyExtractor';
import { useBetslipItems } from './sections/useBetslipItems';
import { VM } from './sections/VM';

const headers = [
  ['straightsExpanded', VM.StraightsExpanderHeader],
  ['sgpExpanded', VM.SameGameParlayExpanderHeader],
] as const;

/**
 * A section at the end of the list opens behind what lies over it: the list scrolls up to the section's header. But straight
 * bets that open because selections exclude each other leave in sight which ones do.
 */
function useOpenedSectionInView(list: RefObject<FlatList<BetslipItem> | null>, items: readonly BetslipItem[]) {
  const expanders = useStateSelector(({ betslip }) => betslip.betslipExpanders);
  const hasConflict = useStateSelector(hasSGPError);
  const previous = useRef({ expanders, hasConflict });
  const showOpened = useEffectEvent(() => {
    const former = previous.current;
    previous.current = { expanders, hasConflict };
    if (hasConflict && !former.hasConflict) return;
    const opened = headers.find(([key]) => expanders[key] && !former.expanders[key]);
    const index = items.findIndex(({ type }) => type === opened?.[1]);
    if (index >= 0) list.current?.scrollToIndex({ index });
  });
  useEffect(() => showOpened(), [expanders, hasConflict]);
}

/** The selections, with room below them for what lies over the end of the list. */
export function BetslipBody({ summaryHeight }: { summaryHeight: number }) {
  const isShortStart = useFeatureFlag(Flag.QUELTS_ENABLE_ABOVE_THE_FOLD_BETSLIP) === true;
  const list = useRef<FlatList<BetslipItem>>(null);
  const items = useBetslipItems();
  useOpenedSectionInView(list, items);
  return (
    <KeyboardAvoidingList
      listRef={list}
      items={items}
      keyExtractor={betslipItemKeyExtractor}
      itemRenderer={betslipItemRenderer}
      // As many as a screen holds: with fewer, what ends a short list jumps.
      nativeInitialNumToRender={isShortStart ? 20 : 50}
      footerComponent={<RemoveAllSelections marginBottom={summaryHeight} />}
      additionalScrollHeight={summaryHeight}
      keyboardDismissMode="on-drag"
    />
  );
}
