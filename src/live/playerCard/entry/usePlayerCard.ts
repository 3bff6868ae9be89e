import { useDependencies } from '#/config/dependencies/DependencyContext';
import type { UsePlayerCard } from '#/content-components/players/playerCard';
import { getPlayerCardConfig } from './getPlayerCardConfig';

export const usePlayerCard: UsePlayerCard = (request) => {
  // Flags are read anew at each drawing: their object stays the same when they change.
  'use no memo';
  return getPlayerCardConfig({ ...request, sportsbookContext: useDependencies() });
};
