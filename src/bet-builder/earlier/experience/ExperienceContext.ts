import { createContext, useContext } from 'react';
import type { GraphExperience } from '#/services/betBuilder/graphExperience';

interface ExperienceContextValue {
  experience: GraphExperience;
  experienceKey: string;
  /** Names the betslip. */
  storeKey: string;
  /** The answer is a later one for the same game. */
  hasPreviousData: boolean;
}

export const ExperienceContext = createContext<ExperienceContextValue | undefined>(undefined);

/** The game that the cards around are about. */
export function useExperienceContext(): ExperienceContextValue {
  const context = useContext(ExperienceContext);
  if (!context) throw new Error('useExperienceContext must be used within ExperienceContext.Provider');
  return context;
}
