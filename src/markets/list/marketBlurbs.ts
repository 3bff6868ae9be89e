import { useState } from 'react';
import { type MarketBlurbs, NO_BLURBS } from '#/services/documents/pages/pageDocuments';

const isEmpty = (record: object | undefined) => !record || Object.keys(record).length === 0;

/** Later texts win; none is ever taken away. */
export function mergeMarketBlurbs(held: MarketBlurbs, incoming: MarketBlurbs): MarketBlurbs {
  if (isEmpty(incoming.competitions) && isEmpty(incoming.markets)) return held;
  const competitions: Record<string, MarketBlurbs['competitions'][string]> = { ...held.competitions };
  for (const [id, texts] of Object.entries(incoming.competitions)) competitions[id] = { ...competitions[id], ...texts };
  return { competitions, markets: { ...held.markets, ...incoming.markets } };
}

/** The explanations of all markets that a screen has shown: a later document brings those of its own markets only. */
export function useMarketBlurbs(latest: MarketBlurbs | undefined): MarketBlurbs {
  const [held, setHeld] = useState<MarketBlurbs>(latest ?? NO_BLURBS);
  const [seen, setSeen] = useState(latest);
  if (latest === seen) return held;
  setSeen(latest);
  const merged = latest ? mergeMarketBlurbs(held, latest) : held;
  setHeld(merged);
  return merged;
}
