import { HostType } from '#/config/environment/hostTypes';
import type { BrazeContentCards } from '#/shell/vendors/contentCards';
import type { Account } from './accountModule.ts';
import { eventSource, type ShellContext } from './shellContext.ts';

const site = 'https://sportsbook.quorvel.example';
const HOUR_IN_S = 3600;

/** What the bookmaker writes to a customer. */
interface Message {
  /** Without one the customer is in a control group and sees nothing. */
  pc?: 'banner' | 'captioned' | 'classic';
  pinned?: boolean;
  imageUrl?: string;
  title?: string;
  description?: string;
  linkText?: string;
  url?: string;
  openURLInWebView?: boolean;
}

interface Card extends Message {
  id: string;
  /** In seconds since 1970. */
  created: number;
  viewed: boolean;
}

/** For a new customer, the newest first. */
const firstMessages: readonly [ageInHours: number, message: Message][] = [
  [1, {}],
  [
    2,
    {
      pc: 'captioned',
      imageUrl: '/images/poster/Games%20on%20right%20now-0b5563.svg',
      title: 'Follow every play',
      description: 'Scores, prices and your bets on one page, from the first minute to the last.',
      linkText: 'See live games',
      url: `${site}/live`,
    },
  ],
  [
    30,
    {
      pc: 'banner',
      pinned: true,
      imageUrl: '/images/banner/Your%20rewards%20are%20here-155e4b.svg',
      url: `${site}/promotions`,
    },
  ],
  [
    50,
    {
      pc: 'classic',
      imageUrl: '/images/tile/%3F-1e4a6d.svg',
      title: 'Questions?',
      description: 'The help pages explain bets, rewards and payouts.',
      linkText: 'Get help',
      // The stand-in back-end has a page for every address of the account site.
      url: `http://127.0.0.1:8080/${HostType.ACCOUNT_WEB}/support`,
      openURLInWebView: true,
    },
  ],
  [480, { pc: 'classic', title: 'Welcome to the sportsbook', description: 'Good to have you here.' }],
];

const news: Message = {
  pc: 'captioned',
  imageUrl: '/images/poster/Boost%20your%20next%20parlay-453a78.svg',
  title: 'A boost for your parlay',
  description: 'Put three legs together and win more with them.',
  linkText: 'Find your boost',
  url: `${site}/promotions`,
};

const write = (message: Message, ageInHours = 0): Card => ({
  ...message,
  id: crypto.randomUUID(),
  created: Math.floor(Date.now() / 1000) - ageInHours * HOUR_IN_S,
  viewed: false,
});

/** The vendor's library. Each customer has cards of their own, and finds them as they left them. */
export class ContentCards {
  private isHeard = false;

  constructor(
    private readonly shell: ShellContext,
    private readonly account: Account,
  ) {
    shell.addControl({ label: 'Send a notification', run: () => this.send() });
    shell.addControl({ label: 'Take the newest notification back', run: () => this.change((cards) => cards.slice(1)) });
    account.customers.subscribe(() => this.tell());
  }

  send(message = news) {
    this.change((cards) => [write(message), ...cards]);
  }

  private get key() {
    return `contentCards/${this.account.customers.value}`;
  }

  private get cards(): readonly Card[] {
    if (!this.account.customers.value) return [];
    const kept = this.shell.memory.getItem(this.key);
    return kept ? JSON.parse(kept) : this.keep(firstMessages.map(([age, message]) => write(message, age)));
  }

  private keep(cards: readonly Card[]) {
    this.shell.memory.setItem(this.key, JSON.stringify(cards));
    return cards;
  }

  private change(update: (cards: readonly Card[]) => readonly Card[]) {
    if (!this.account.customers.value) return;
    this.keep(update(this.cards));
    this.tell();
  }

  private tell() {
    if (this.isHeard) this.shell.emit('contentCardsUpdated', this.cards);
  }

  readonly nativeModule: BrazeContentCards = {
    ...eventSource,
    subscribeToContentCardsUpdatedEvent: () => void (this.isHeard = true),
    getContentCards: async () => this.cards,
    requestContentCardsRefresh: () => this.tell(),
    logContentCardClicked: () => undefined,
    logContentCardImpression: (seen) => {
      const ids = (seen as readonly Card[]).map(({ id }) => id);
      this.change((cards) => cards.map((card) => (ids.includes(card.id) ? { ...card, viewed: true } : card)));
    },
  };
}
