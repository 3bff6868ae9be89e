import * as v from 'valibot';

/** A card of a customer on whom the vendor's experiment shows nothing: it is counted there, and never drawn. */
export const CONTROL_CARD = 'ab-control-card';

/** The last moment that a date can name. */
const LAST_SECOND = 8.64e12;

/** A field of the wrong kind counts as one that is missing. */
const text = v.fallback(v.optional(v.string()), undefined);
const flag = v.fallback(v.optional(v.boolean()), undefined);

const inboxContentCard = v.object({
  id: v.string(),
  /** What it is drawn as. */
  pc: v.fallback(v.nullish(v.string(), CONTROL_CARD), ''),
  pinned: flag,
  /** In seconds since 1970. */
  created: v.fallback(v.optional(v.pipe(v.number(), v.minValue(0), v.maxValue(LAST_SECOND))), undefined),
  viewed: flag,
  url: text,
  openURLInWebView: flag,
  imageUrl: text,
  title: text,
  description: text,
  linkText: text,
});

export type InboxContentCard = v.InferOutput<typeof inboxContentCard>;

const isControlCard = ({ pc }: InboxContentCard) => pc === CONTROL_CARD;
const saysSomething = ({ title, description, imageUrl }: InboxContentCard) => Boolean(title || description || imageUrl);

/** Pinned cards come first, then the newest. */
function formatAndSortCardsArray(cards: readonly InboxContentCard[]): InboxContentCard[] {
  const rank = ({ pinned }: InboxContentCard) => (pinned ? 1 : 0);
  return cards.toSorted((first, second) => rank(second) - rank(first) || (second.created ?? 0) - (first.created ?? 0));
}

/** What the shell hands over, in the order in which it is shown; nothing when it is no list. */
export function readContentCards(list: unknown): readonly InboxContentCard[] | undefined {
  if (!Array.isArray(list)) return undefined;
  const cards = new Map<string, InboxContentCard>();
  for (const entry of list) {
    const { success, output } = v.safeParse(inboxContentCard, entry);
    if (success && (isControlCard(output) || saysSomething(output))) cards.set(output.id, output);
  }
  const dropped = list.length - cards.size;
  if (dropped > 0) console.warn(`The inbox leaves out ${dropped} cards that it can't use`);
  return formatAndSortCardsArray([...cards.values()]);
}

export const getUnreadCount = (cards: readonly InboxContentCard[]) =>
  cards.filter((card) => !isControlCard(card) && card.viewed === false).length;

export const hasCardsToRender = (cards: readonly InboxContentCard[]) => !cards.every(isControlCard);
