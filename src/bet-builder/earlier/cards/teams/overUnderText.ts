import type { ChoiceStructure } from '#/services/betBuilder/graphExperience';

/** How a label marks the place of its line. */
const templateString = '${}';

interface Leg extends Pick<ChoiceStructure, 'label' | 'operator'> {
  line: number | undefined;
  isOver: boolean;
}

/** "Over 45.5", "46 or more"; without a line only the direction. */
export function getOverUnderOperationDescription({ line, label, operator, isOver }: Leg): string {
  const texts = QVLocalisedString('obp.cards.overUnder.choices');
  if (!line) return isOver ? texts.over : texts.under;
  if (label?.includes(templateString)) return label.replace(templateString, String(line));
  const [over, under] = operator?.includes('=')
    ? (['overOrEqual', 'underOrEqual'] as const)
    : (['overLine', 'underLine'] as const);
  return QVLocalisedString(`obp.cards.overUnder.choices.${isOver ? over : under}`, { line: String(line) });
}
