/*
 * Draws the legs of an over/under card, with chips for the team and the period above them. The
 * card reads its selected options from the store and shows nothing until they lead to a known team
 * and period. Each leg then finds its own choice in the store by index and takes the line from it,
 * so the texts change when new choices arrive. The line decides both the wording and whether the
 * leg can be bet on.
 */
import type { ChoiceStructure, GraphCard } from '#/services/betBuilder/graphExperience';
import { useStateSelector } from '#/store/useStateSelector';
import { ChoiceCard } from '../../../cards/frame/ChoiceCard';
import { LineSign } from '../../../cards/teams/LineSign';
import { PicturedChoice } from '../../../cards/teams/PicturedChoice';
import { getExperienceChoices, getSelectedOptionsForCard } from '../../../model/selectors/cardSelectors';
import { useExperienceContext } from '../../experience/ExperienceContext';
import { useCardError } from '../cardErrors';
import { getCardKey, type GraphCardProps } from '../cardPlace';
import { ChoiceSelection } from '../choice/ChoiceSelection';
import { Period } from '../options/Period';
import { TeamOption } from './TeamOption';
import { getSelectedTeamOption } from './teamOptions';

/** How a label marks the place of its line. */
const templateString = '${}';

interface Leg extends Pick<ChoiceStructure, 'label' | 'operator'> {
  line: number | undefined;
  isOver: boolean;
}

/** "Over 45.5", "46 or more"; without a line only the direction. */
function getOverUnderOperationDescription({ line, label, operator, isOver }: Leg): string {
  const texts = QVLocalisedString('obp.cards.overUnder.choices');
  // Zero counts as no line, as it does for the index in `OverUnderLeg`.
  if (!line) return isOver ? texts.over : texts.under;
  // A label with a place for the line takes precedence over the direction and the operator: '${}
  // or more' with 46 gives "46 or more". Only the first such place is filled.
  if (label?.includes(templateString)) return label.replace(templateString, String(line));
  // An operator such as '>=' takes the texts that include the line itself, while '>' or none takes
  // the plain ones.
  const [over, under] = operator?.includes('=')
    ? (['overOrEqual', 'underOrEqual'] as const)
    : (['overLine', 'underLine'] as const);
  return QVLocalisedString(`obp.cards.overUnder.choices.${isOver ? over : under}`, { line: String(line) });
}

interface OverUnderLegProps {
  card: GraphCard;
  cardKey: string;
  index: number;
  team?: string;
  period?: string;
}

/** The line comes with the choice. */
function OverUnderLeg({ card, cardKey, index, team, period }: OverUnderLegProps) {
  const { type, label, operator } = card.choiceStructure?.[index] ?? {};
  const isOver = type === 'OVER';
  const line = useStateSelector((state) => {
    // The choices in the store must be in the order of the choice structure, or a leg would show
    // the line of another. Until they have come, the leg has no line.
    const choiceId = getExperienceChoices(state)[cardKey]?.choices[index] ?? '';
    return state.obp.choices[choiceId]?.selectedOptions?.lines?.value;
  });
  const description = getOverUnderOperationDescription({ line, label, operator, isOver });
  return (
    <PicturedChoice picture={<LineSign isUnder={!isOver} />}>
      <ChoiceSelection
        card={card}
        cardKey={cardKey}
        // Without a line there is nothing to bet on.
        index={line ? index : undefined}
        description={description}
        shouldRemoveOpposingChoices
        getAccessibilityLabel={(odds) =>
          QVLocalisedString('obp.accessibility.overUnder.label', { line: description, team, period, odds })
        }
      />
    </PicturedChoice>
  );
}

/** More or less than a line: of one team or both, in the game or a part of it. */
export function OverUnder({ card }: GraphCardProps) {
  // The key is made from the card alone, without a group. The chips below are given just the card
  // too, so that they change the options that are read here.
  const cardKey = getCardKey({ card });
  const error = useCardError({ card });
  const options = useStateSelector((state) => getSelectedOptionsForCard(state, cardKey));
  const { teams, periods } = useExperienceContext().experience.optionsDescriptions;
  const team = getSelectedTeamOption(teams, options?.teams);
  const period = periods[options?.periods?.[0] ?? ''];
  if (!card.choiceStructure || !team || !period) return null;
  return (
    <ChoiceCard
      title={card.title}
      error={error}
      optionsGap="siblingSpace"
      options={
        <>
          <TeamOption card={card} />
          <Period card={card} />
        </>
      }
    >
      {card.choiceStructure.map(({ position }, index) => (
        <OverUnderLeg
          key={position ?? index}
          card={card}
          cardKey={cardKey}
          index={index}
          team={team.description}
          period={period.description}
        />
      ))}
    </ChoiceCard>
  );
}
