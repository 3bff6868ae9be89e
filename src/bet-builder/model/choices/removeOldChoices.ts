import { Flag } from '#/config/flags/flag';
import type { ObpState } from '../obpState';

const isText = (id: string | undefined): id is string => typeof id === 'string';

/**
 * The choices that are still of use: selected ones, and those that a card shows. `replacedCards` are about to get
 * others.
 */
export function removeOldChoices(obp: ObpState, replacedCards: readonly string[] = []): ObpState['choices'] {
  const { choices, currentExperience, storeKey, selectedChoices, experiences } = obp;
  if (QVFeatureFlags.get(Flag.ZEP_USE_CHAPI)) return choices;
  if (!currentExperience || !storeKey) return {};
  const shown = Object.entries(experiences).flatMap(([key, { choicesForCard = {} }]) =>
    Object.entries(choicesForCard)
      .filter(([cardKey]) => key !== currentExperience || !replacedCards.includes(cardKey))
      .flatMap(([, card]) => card.choices.filter(isText)),
  );
  const used = new Set([...Object.values(selectedChoices).flat(), ...shown]);
  return Object.fromEntries(Object.entries(choices).filter(([, { id }]) => used.has(id)));
}
