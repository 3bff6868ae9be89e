import { Column } from '#/design-system/sportsbook/layout/Column';
import { COMPACT_BOX_LEG_WIDTH } from '../../model/cards/cardSizes';
import { ChoiceSelection, type ChoiceSelectionProps } from './ChoiceSelection';

interface YesNoChoiceLegProps extends Omit<ChoiceSelectionProps, 'isCompact' | 'getAccessibilityLabel'> {
  /** What is bet on: "Anytime touchdown". */
  cardDescription: string;
  /** Takes the free width. */
  fill?: boolean;
}

/** A small choice at the end of a row. */
export const YesNoChoiceLeg = ({ cardDescription, fill, ...choice }: YesNoChoiceLegProps) => (
  <Column {...(fill ? { fill } : { width: COMPACT_BOX_LEG_WIDTH })}>
    <ChoiceSelection
      {...choice}
      isCompact
      getAccessibilityLabel={(odds) => [cardDescription, choice.description, odds].filter(Boolean).join(', ')}
    />
  </Column>
);
