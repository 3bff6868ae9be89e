import { useState } from 'react';
import { type MarketBlurbs, NO_BLURBS } from '#/services/documents/pages/pageDocuments';
import { mergeMarketBlurbs } from '../model/layout/blurbText';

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
