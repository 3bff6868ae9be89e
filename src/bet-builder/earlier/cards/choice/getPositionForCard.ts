import type { GraphExperience } from '#/services/betBuilder/graphExperience';

/** Of a card in a group, where the group stands. */
export const getPositionForCard = (
  cardGroupId: string | undefined,
  displayOrder: number,
  { content }: Pick<GraphExperience, 'content'>,
): number | undefined =>
  cardGroupId ? content.cardGroups?.find(({ id }) => id === cardGroupId)?.displayOrder : displayOrder;
