import { capitalise } from '#/config/text/displayWords';
import { ModalType } from '../../analytics/cardEvents';
import { OptionChip } from '../sheet/OptionChip';
import { getPeriodDescription } from './periodTexts';

interface PeriodLineProps {
  cardType: string | undefined;
  /** Those that the card offers. */
  periods: readonly { id: string; description?: string }[];
  /** The card may have ceased to offer it. */
  selectedPeriod: { id: string; description?: string } | undefined;
  onSelect(periodId: string): void;
}

/** The part of the game that a card is about. */
export function PeriodLine({ cardType, periods, selectedPeriod, onSelect }: PeriodLineProps) {
  const text = getPeriodDescription(cardType, selectedPeriod?.description);
  if (!text) return null;
  return (
    <OptionChip
      modalType={ModalType.Periods}
      cardType={cardType}
      text={text}
      accessibilityHint={QVLocalisedString('obp.accessibility.period.hint')}
      options={periods.map(({ id, description = '' }) => ({ id, label: capitalise(description) }))}
      selectedId={selectedPeriod?.id}
      onSelect={onSelect}
    />
  );
}
