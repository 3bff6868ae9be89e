import { KeyboardAvoidingList } from '#/design-system/sportsbook';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { betslipItemRenderer } from './cells/renderItem';
import { betslipItemKeyExtractor } from './sections/betslipItemKeyExtractor';
import { useBetslipItems } from './sections/useBetslipItems';
import { RemoveAllSelections } from './RemoveAllSelections';

/** The selections, with room below them for what lies over the end of the list. */
export function BetslipBody({ summaryHeight }: { summaryHeight: number }) {
  const isShortStart = useFeatureFlag(Flag.QUELTS_ENABLE_ABOVE_THE_FOLD_BETSLIP) === true;
  return (
    <KeyboardAvoidingList
      items={useBetslipItems()}
      keyExtractor={betslipItemKeyExtractor}
      itemRenderer={betslipItemRenderer}
      nativeInitialNumToRender={isShortStart ? 20 : 50}
      footerComponent={<RemoveAllSelections marginBottom={summaryHeight} />}
      additionalScrollHeight={summaryHeight}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
    />
  );
}
