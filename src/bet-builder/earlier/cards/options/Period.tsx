/*
 * Shows the selected period of a card and lets another be chosen. The choice is read from and
 * written to the store through useCardOptions, under the card's key.
 */
import { hapticFeedback } from '#/shell/device/haptics';
import { PeriodLine } from '../../../cards/periods/PeriodLine';
import { useExperienceContext } from '../../experience/ExperienceContext';
import { type GraphCardProps, getCardKey } from '../cardPlace';
import { useCardOptions } from './useCardOptions';

/** The part of the game that a card is about, where the app itself puts its choices together. */
export function Period({ card, cardGroupId }: GraphCardProps) {
  const { periods } = useExperienceContext().experience.optionsDescriptions;
  const cardKey = getCardKey({ card, cardGroupId });
  const { selectedOptions, chooseOption } = useCardOptions({ cardType: card.type, card, cardKey, cardGroupId });
  // Only the first stored period counts as selected. The list on offer comes from the card's
  // options, or else from the stored ones, and ids without a description are dropped.
  const selectedId = selectedOptions?.periods?.[0] ?? '';
  return (
    <PeriodLine
      cardType={card.type}
      periods={(card.options?.periods ?? selectedOptions?.periods ?? []).flatMap((id) => periods[id] ?? [])}
      selectedPeriod={periods[selectedId]}
      onSelect={(periodId) => {
        // Pressing the current period only vibrates, so no choices are requested again. The other
        // branch vibrates within chooseOption.
        if (periodId === selectedId) hapticFeedback('impactLight');
        else chooseOption('periods', [periodId], periods[periodId]?.description);
      }}
    />
  );
}
