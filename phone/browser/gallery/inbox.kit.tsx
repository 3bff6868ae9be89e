/*
 * Shows the same four inbox cards once for each value of AppName. Each section wraps Cards in an
 * AppStateContext that carries that app's name, and Cards picks a component for each card by its
 * pc field.
 */
import { Box } from '#/design-system/sportsbook/layout/Box';
import type { CardProps } from '#/inbox/cards/cardProps';
import { findCardKind } from '#/inbox/cards/cardKinds';
import { AppName } from '#/inbox/host/appName';
import { AppStateContext } from '#/inbox/host/AppStateContext';
import { useTheme } from '#/inbox/theme/useTheme';
import type { GalleryKit } from './galleryTypes.ts';

/**
 * Spread into the cards that lead somewhere; the card with id plain leaves it out.
 */
const link = { url: 'https://sportsbook.quorvel.example/live', linkText: 'See live games' };
const cards: CardProps['card'][] = [
  { id: 'banner', pc: 'banner', imageUrl: '/images/banner/Your%20rewards%20are%20here-155e4b.svg', ...link },
  {
    id: 'captioned',
    pc: 'captioned',
    imageUrl: '/images/poster/Games%20on%20right%20now-0b5563.svg',
    title: 'Follow every play',
    description: 'Scores, prices and your bets on one page.',
    viewed: true,
    ...link,
  },
  { id: 'icon', pc: 'classic', imageUrl: '/images/tile/%3F-1e4a6d.svg', title: 'With an icon', ...link },
  {
    id: 'plain',
    pc: 'classic',
    title: 'Without a link',
    description: 'Good to have you here.',
    created: 1_700_000_000,
  },
];

function Cards() {
  const { feedContainer } = useTheme();
  return (
    <Box padding="base" gap="siblingSpace" backgroundColor={feedContainer}>
      {cards.map((card, cardIndex) => {
        // The capital letter matters: JSX takes a lowercase tag for a built-in element, not for a
        // variable.
        const Card = findCardKind(card.pc);
        return (
          <Card key={card.id} card={card} cardIndex={cardIndex} totalNotifications={cards.length} hasScrolled={false} />
        );
      })}
    </Box>
  );
}

/**
 * Returns a component instead of an element, so nothing renders until the section is shown. Clicks
 * on a card are only logged to the console.
 */
const inApp = (appName: AppName) => () => (
  <AppStateContext value={{ appName, analytics: null, handleClickOfCard: (url) => console.info('gallery: link', url) }}>
    <Cards />
  </AppStateContext>
);

/**
 * The app names become the section headings, so a value added to AppName gets its section without
 * a change here.
 */
export default {
  title: 'Inbox',
  sections: Object.fromEntries(Object.values(AppName).map((appName) => [appName, inApp(appName)])),
} satisfies GalleryKit;
