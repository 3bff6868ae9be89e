import { RemoveAllButton } from '#/betslip/deletion/RemoveAllButton';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { KeyboardAvoidingList, SectionSpace } from '#/design-system/sportsbook';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { BonusFunds } from './BonusFunds';
import { removeAllSelections } from './removeSelections';
import { OBPBetslipSummary } from './sections/OBPBetslipSummary';
import { OBPCollapsibleSGP } from './sections/OBPCollapsibleSGP';
import { OBPCollapsibleSingles } from './sections/OBPCollapsibleSingles';
import { OBPUncombinableChoices } from './sections/OBPUncombinableChoices';
import { UnavailableChoices } from './sections/UnavailableChoices';

const sections = {
  BonusFunds,
  OBPBetslipSummary,
  OBPUncombinableChoices,
  UnavailableChoices,
  OBPCollapsibleSGP,
  OBPCollapsibleSingles,
};
type SectionName = keyof typeof sections;
const names = Object.keys(sections) as SectionName[];

interface OBPBetslipContainerProps {
  /** Sections with bets of their own fold. */
  isFoldable: boolean;
  /** Of what lies over the end of the list. */
  footerHeight: number;
}

/** The selections, and the bets that can be made of them beside the one at the foot of the betslip. */
export function OBPBetslipContainer({ isFoldable, footerHeight }: OBPBetslipContainerProps) {
  const dispatch = useStoreDispatch();
  const { router } = useDependencies();
  const { spacing } = useStyleTheme();
  function removeAll() {
    dispatch(removeAllSelections());
    router.leaveBetslip();
  }
  return (
    <KeyboardAvoidingList
      testID="obp-betslip-container-scrollable"
      items={names}
      keyExtractor={(name) => name}
      itemRenderer={(name) => {
        const Section = sections[name];
        return <Section isFoldable={isFoldable} />;
      }}
      footerComponent={
        <>
          <SectionSpace />
          <RemoveAllButton
            text={QVLocalisedString('obp.betslip.removeAll')}
            marginBottom={footerHeight + spacing.large}
            onPress={removeAll}
          />
        </>
      }
      additionalScrollHeight={footerHeight}
      keyboardDismissMode="on-drag"
    />
  );
}
