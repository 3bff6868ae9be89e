import type { ComponentType } from 'react';
import { LiveTableSkeleton } from '#/live/screen/LiveTableSkeleton';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { PillsOptions } from '../model/eventPageOptions';

export interface PillContentProps {
  eventId: number;
}

const stats = { Loading: LiveTableSkeleton, isIndispensable: true };

/**
 * What each pill of an event's page shows, loaded when it is first opened. A pill without an entry here isn't offered.
 * The customer's bets have no pill: they are the first tab under the odds.
 */
export const pillContents: Readonly<Partial<Record<string, ComponentType<PillContentProps>>>> = {
  [PillsOptions.ODDS]: lazyPart(async () => (await import('../odds/OddsPill')).OddsPill, {
    Loading: MarketListSkeleton,
    isIndispensable: true,
  }),
  [PillsOptions.PLAY_BY_PLAY]: lazyPart(async () => (await import('../pills/StatsPills')).PlayByPlayPill, stats),
  [PillsOptions.BOX_SCORE]: lazyPart(async () => (await import('../pills/StatsPills')).BoxScorePill, stats),
  [PillsOptions.STATS]: lazyPart(async () => (await import('../pills/StatsPills')).StatsPill, stats),
};
