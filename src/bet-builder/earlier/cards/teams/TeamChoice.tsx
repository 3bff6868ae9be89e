/*
 * Draws one choice for each entry of the choice structure, with the logo and abbreviation of the
 * team it is for. The teams and the period come from the selected options in the store, and
 * nothing is drawn until both are there. The period also decides whether the texts must say that a
 * tie is included.
 */
import { useStateSelector } from '#/store/useStateSelector';
import { ChoiceCard } from '../../../cards/frame/ChoiceCard';
import { PicturedChoice } from '../../../cards/teams/PicturedChoice';
import { getSelectedOptionsForCard } from '../../../model/selectors/cardSelectors';
import { useExperienceContext } from '../../experience/ExperienceContext';
import { useCardError } from '../cardErrors';
import { type GraphCardProps, getCardKey } from '../cardPlace';
import { ChoiceSelection } from '../choice/ChoiceSelection';
import { Period } from '../options/Period';

/** Who wins the game, or a part of it. */
export function TeamChoice({ card }: GraphCardProps) {
  const cardKey = getCardKey({ card });
  const error = useCardError({ card });
  const options = useStateSelector((state) => getSelectedOptionsForCard(state, cardKey));
  const { teams, periods } = useExperienceContext().experience.optionsDescriptions;
  const period = periods[options?.periods?.[0] ?? ''];
  if (!card.choiceStructure || !options?.teams?.length || !period) return null;
  // This may hold for one period and not for another. Where it does, the accessibility label uses
  // the text with the tie instead of the team's full name.
  const includesTie = card.tieInclusiveOptions?.periods?.includes(period.id);
  return (
    <ChoiceCard title={card.title} error={error} options={<Period card={card} />}>
      {card.choiceStructure.map(({ position }, index) => {
        // The order of the selected teams decides which choice is whose: ['t1', 't2'] gives t1 the
        // choice at index 0.
        const team = teams[options.teams?.[index] ?? ''];
        const { abbr = '' } = team ?? {};
        // Without an abbreviation the label stays empty, rather than speaking of a tie with nobody
        // named.
        const label = abbr && includesTie ? QVLocalisedString('obp.choiceLabel.labelWithTie', { label: abbr }) : abbr;
        return (
          <PicturedChoice key={position ?? index} picture={team?.assets?.teamLogo}>
            <ChoiceSelection
              card={card}
              cardKey={cardKey}
              index={index}
              description={label}
              shouldRemoveOpposingChoices
              getAccessibilityLabel={(odds) =>
                QVLocalisedString('obp.accessibility.teams.label', {
                  description: includesTie ? label : (team?.description ?? label),
                  period: period.description,
                  odds,
                })
              }
            />
          </PicturedChoice>
        );
      })}
    </ChoiceCard>
  );
}
