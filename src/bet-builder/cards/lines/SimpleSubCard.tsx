import { SubCardLegs } from '../choice/SubCardLegs';
import { replaceLine } from '../frame/subCardTitles';
import { SubCardRow } from '../frame/SubCardRow';
import { SubCardTitleWithLine } from '../frame/SubCardTitleWithLine';
import { getSubCardDescriptions, getTitleWithLine } from './subCardDescriptions';
import type { SubCardProps } from './subCardProps';

/** A bet whose line, if it has one, stays as it is. */
export const SimpleSubCard = ({ subCard, card, meta, picture, isLast, ...state }: SubCardProps) => (
  <SubCardRow
    picture={picture}
    title={
      <SubCardTitleWithLine title={getTitleWithLine(subCard, card) ?? replaceLine(subCard.title ?? '', undefined)} />
    }
    isLast={isLast}
  >
    <SubCardLegs
      {...state}
      legs={subCard.legs}
      cardId={card.id}
      cardDescription={getSubCardDescriptions(subCard, card, meta)}
    />
  </SubCardRow>
);
