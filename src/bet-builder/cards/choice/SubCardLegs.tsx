import type { BuilderLeg } from '#/services/betBuilder/experienceDocuments';
import type { ChoiceSelectionProps } from './ChoiceSelection';
import { getOpposingChoiceIds } from './opposingChoices';
import { YesNoChoiceLeg } from './YesNoChoiceLeg';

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
