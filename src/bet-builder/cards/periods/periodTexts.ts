import { capitalise } from '#/config/text/displayWords';
import { CardType } from '../../model/cards/cardTypes';

/** "First Half" of who wins it; all else happens "In First Half". */
export function getPeriodDescription(cardType: string | undefined, description: string | undefined) {
  if (!cardType || !description) return undefined;
  const period = capitalise(description);
  return cardType === CardType.TeamChoice ? period : `In ${period}`;
}
