import type { BuilderLeg } from '#/services/betBuilder/experienceDocuments';

/** The other legs beside a choice: it can take their place, not stand next to them. */
export const getOpposingChoiceIds = (legs: readonly BuilderLeg[] = [], choiceId: string | undefined): string[] =>
  legs.flatMap((leg) => (leg.choiceId && leg.choiceId !== choiceId ? leg.choiceId : []));
