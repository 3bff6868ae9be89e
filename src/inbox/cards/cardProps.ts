import type { InboxContentCard } from '../source/contentCards';

export interface CardProps {
  card: InboxContentCard;
  /** From 0. */
  cardIndex: number;
  totalNotifications: number;
  /** The customer has scrolled the list. */
  hasScrolled: boolean;
}
