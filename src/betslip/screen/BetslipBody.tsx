import { useRef } from 'react';
import type { FlatList } from 'react-native';
import { KeyboardAvoidingList } from '#/design-system/sportsbook';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { betslipItemRenderer } from './cells/renderItem';
import type { BetslipItem } from './sections/betslipItem';
import { betslipItemKeyExtractor } from './sections/betslipItemKeyExtractor';
import { useBetslipItems } from './sections/useBetslipItems';
import { RemoveAllSelections } from '../deletion/RemoveAllSelections';
import { useOpenedSectionInView } from './useOpenedSectionInView';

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
      nativeInitialNumToRender={isShortStart ? 20 : 50}
      footerComponent={<RemoveAllSelections marginBottom={summaryHeight} />}
      additionalScrollHeight={summaryHeight}
      keyboardDismissMode="on-drag"
    />
  );
}
