import { getSubCardKey, type GraphSubCardProps } from '../subCardPlace';
import { YesNoChoiceLeg } from './YesNoChoiceLeg';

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
