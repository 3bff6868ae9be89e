import type { ReactNode } from 'react';
import type { BuilderCard, BuilderSubCard, ExperienceMeta } from '#/services/betBuilder/experienceDocuments';

export interface SubCardProps {
  subCard: BuilderSubCard;
  /** The card that it is a part of. */
  card: BuilderCard;
  meta: ExperienceMeta | undefined;
  /** Of the player that it is about. */
  picture?: ReactNode;
  isLast: boolean;
  /** Of the request that the card makes when its options change. */
  isCardOptionsLoading: boolean;
  isCardOptionsErrored: boolean;
}
