import { Column } from '#/design-system/sportsbook/layout/Column';
import type { BuilderLeg } from '#/services/betBuilder/experienceDocuments';
import { COMPACT_BOX_LEG_WIDTH } from '../../model/cards/cardSizes';
import { ChoiceSelection, type ChoiceSelectionProps } from './ChoiceSelection';
import { getOpposingChoiceIds } from './opposingChoices';

interface YesNoChoiceLegProps extends Omit<ChoiceSelectionProps, 'isCompact' | 'getAccessibilityLabel'> {
  /** What is bet on: "Anytime touchdown". */
  cardDescription: string;
  /** Takes the free width. */
  fill?: boolean;
}

/** A small choice at the end of a row. */
const YesNoChoiceLeg = ({ cardDescription, fill, ...choice }: YesNoChoiceLegProps) => (
  <Column {...(fill ? { fill } : { width: COMPACT_BOX_LEG_WIDTH })}>
    <ChoiceSelection
      {...choice}
      isCompact
      getAccessibilityLabel={(odds) => [cardDescription, choice.description, odds].filter(Boolean).join(', ')}
    />
  </Column>
);

interface SubCardLegsProps extends Pick<
  ChoiceSelectionProps,
  'cardId' | 'isCardOptionsErrored' | 'isCardOptionsLoading'
> {
  legs: readonly BuilderLeg[] | undefined;
  /** What the choices are about, for a screen reader. */
  cardDescription: string;
  fill?: boolean;
}

/** The choices of a sub card, of which one can be selected. */
export const SubCardLegs = ({ legs = [], ...props }: SubCardLegsProps) =>
  legs.map(({ choiceId, label }, index) => (
    <YesNoChoiceLeg
      key={index}
      {...props}
      choiceId={choiceId}
      description={label}
      opposingChoiceIds={getOpposingChoiceIds(legs, choiceId)}
    />
  ));
