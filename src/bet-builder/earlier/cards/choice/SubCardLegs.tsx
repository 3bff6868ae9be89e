import { Column } from '#/design-system/sportsbook/layout/Column';
import type { ChoiceStructure } from '#/services/betBuilder/graphExperience';
import { COMPACT_BOX_LEG_WIDTH } from '../../../model/cards/cardSizes';
import { getSubCardKey, type GraphSubCardProps } from '../subCardPlace';
import { ChoiceSelection, type ChoiceSelectionProps } from './ChoiceSelection';

interface YesNoChoiceLegProps extends Pick<ChoiceSelectionProps, 'card' | 'cardGroupId' | 'cardKey' | 'index'> {
  choiceStructure: ChoiceStructure;
  /** What is bet on, for a screen reader. */
  cardDescription: string;
}

/** A small choice at the end of a row. */
function YesNoChoiceLeg({ choiceStructure, cardDescription, ...place }: YesNoChoiceLegProps) {
  const { yes, no } = QVLocalisedString('obp.cards.playerProps.choices');
  const description = choiceStructure.type === 'YES' ? yes : no;
  return (
    <Column width={COMPACT_BOX_LEG_WIDTH}>
      <ChoiceSelection
        {...place}
        isCompact
        description={description}
        shouldRemoveOpposingChoices
        getAccessibilityLabel={(odds) => [cardDescription, description, odds].join(', ')}
      />
    </Column>
  );
}

interface SubCardLegsProps extends Pick<GraphSubCardProps, 'subCard' | 'card' | 'cardGroupId'> {
  /** What the choices are about, for a screen reader. */
  cardDescription: string;
}

/** The choices of a sub card, of which one can be selected. */
export const SubCardLegs = ({ cardDescription, ...place }: SubCardLegsProps) =>
  place.subCard.choiceStructure?.map((choiceStructure, index) => (
    <YesNoChoiceLeg
      key={choiceStructure.position ?? index}
      card={place.card}
      cardGroupId={place.cardGroupId}
      cardKey={getSubCardKey(place)}
      index={index}
      choiceStructure={choiceStructure}
      cardDescription={cardDescription}
    />
  ));
