import type { BuilderCard, ExperienceMeta } from '#/services/betBuilder/experienceDocuments';

/** What each card of the content service gets. Choices, prices and selections are read where they are drawn. */
export interface BuilderCardProps {
  card: BuilderCard;
  eventId: string;
  /** Describes periods and participants. */
  meta?: ExperienceMeta;
  /** "cardGroup": below the group's own title and pills. */
  renderType?: 'card' | 'cardGroup' | 'modal';
}
