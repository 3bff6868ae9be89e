import { useState } from 'react';
import type { CopyKey } from '#/config/copy/QVLocalisedString';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Multivariant, type MultivariantPayloads } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import type { AppStorage } from '#/config/storage/storageTypes';

const STORAGE_KEY = 'new_qb_banner_counter';
const MOST_SHOWINGS = 3;

type Counters = Readonly<Record<string, unknown>>;

/** How often each banner may still be shown. What can't be read counts as nothing, so that all begin again. */
function readCounters(storage: AppStorage): Counters {
  try {
    const stored: unknown = JSON.parse(storage.getItem(STORAGE_KEY));
    return typeof stored === 'object' && stored !== null && !Array.isArray(stored) ? (stored as Counters) : {};
  } catch {
    return {};
  }
}

function countShowingsLeft(storage: AppStorage, contextKey: string): number {
  const count = readCounters(storage)[contextKey];
  return typeof count === 'number' ? count : MOST_SHOWINGS;
}

const setShowingsLeft = (storage: AppStorage, contextKey: string, count: number) =>
  storage.setItem(STORAGE_KEY, JSON.stringify({ ...readCounters(storage), [contextKey]: count }));

type BaseballExperiment = MultivariantPayloads['TRAVOK_QUICK_BETS_MLB_2_117'] | false;

interface NewBannerEntry {
  competition: string;
  tabTitle: string;
  title: CopyKey;
  description: CopyKey;
  isEnabled(experiment: BaseballExperiment): boolean;
}

const newBanners: readonly NewBannerEntry[] = [
  {
    competition: 'MLB',
    tabTitle: 'Batter Up',
    title: 'quickbets.newBanner.batterUp.title',
    description: 'quickbets.newBanner.batterUp.description',
    isEnabled: (experiment) => Boolean(experiment && experiment.batterUpTemplate),
  },
];

interface NewBannerContext {
  competition: string | undefined;
  tabTitle: string | undefined;
}

/** Introduces a tab the first few times that the customer opens it. */
export function useNewBanner({ competition = 'unknown', tabTitle = 'unknown' }: NewBannerContext) {
  const { storage } = useDependencies();
  const experiment = useFeatureFlag(Multivariant.TRAVOK_QUICK_BETS_MLB_2_117);
  const entry = newBanners.find((banner) => banner.competition === competition && banner.tabTitle === tabTitle);
  const contextKey = `${competition}_${tabTitle}`;
  const shownKey = entry?.isEnabled(experiment) ? contextKey : undefined;

  const [enteredKey, setEnteredKey] = useState<string>();
  const [isVisible, setIsVisible] = useState(false);
  if (shownKey !== enteredKey) {
    setEnteredKey(shownKey);
    setIsVisible(shownKey !== undefined && countShowingsLeft(storage, shownKey) > 0);
  }
  useWhenOpened(shownKey, (key) => {
    const left = countShowingsLeft(storage, key);
    if (left > 0) setShowingsLeft(storage, key, left - 1);
  });

  return {
    showNewBanner: isVisible,
    dismissBanner() {
      setShowingsLeft(storage, contextKey, 0);
      setIsVisible(false);
    },
    bannerTitle: entry?.title,
    bannerSubtitle: entry?.description,
  };
}
