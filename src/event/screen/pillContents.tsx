import type { ComponentType } from 'react';
import { LiveTableSkeleton } from '#/live/screen/LiveTableSkeleton';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { PillsOptions } from '../model/eventPageOptions';
import { OddsPill } from '../odds/OddsPill';

export interface PillContentProps {
  eventId: number;
}

const stats = { Loading: LiveTableSkeleton, isIndispensable: true };

/**
 * What each pill of an event's page shows. Every game opens on its odds; the others load when they are first opened. A
 * pill without an entry here isn't offered.
 * The customer's bets have no pill: they are the first tab under the odds.
 */
export const pillContents = new Map<string, ComponentType<PillContentProps>>([
  [PillsOptions.ODDS, OddsPill],
  [PillsOptions.PLAY_BY_PLAY, lazyPart(async () => (await import('../pills/StatsPills')).PlayByPlayPill, stats)],
  [PillsOptions.BOX_SCORE, lazyPart(async () => (await import('../pills/StatsPills')).BoxScorePill, stats)],
  [PillsOptions.STATS, lazyPart(async () => (await import('../pills/StatsPills')).StatsPill, stats)],
]);
