/*
 * Draws the choices on who wins, with the logo of the team where one is found, and a period
 * picker. A new period goes to changeOptions, which here sends the period alone and requests the
 * card anew.
 */
import type { BuilderCardProps } from '../cardProps';
import { ChoiceSelection } from '../choice/ChoiceSelection';
import { getOpposingChoiceIds } from '../choice/opposingChoices';
import { ChoiceCard } from '../frame/ChoiceCard';
import { Period } from '../periods/Period';
import { useCardOptions } from '../options/useCardOptions';
import { PicturedChoice } from './PicturedChoice';

/** Who wins the game, or a part of it. */
export function TeamChoice({ card, eventId, meta }: BuilderCardProps) {
  const { id, title, legs = [], selectedOptions } = card;
  // The part of the game alone says who can win it: no other option is kept.
  const { changeOptions, isCardOptionsLoading, isCardOptionsErrored } = useCardOptions(
    { ...card, selectedOptions: undefined },
    eventId,
  );
  // findTeam adds a space to both texts before comparing, so that the abbreviation must match as a
  // whole word: "LIO or tie " starts with "LIO ", but "LIO " doesn't start with "LI ". A label
  // that begins with no known abbreviation gets no picture.
  const teams = Object.values(meta?.options.participants.teams ?? {});
  /** "LIO", or "LIO or tie" */
  const findTeam = (label: string) => teams.find(({ abbr }) => `${label} `.startsWith(`${abbr} `));
  // Read from the card itself, as the copy given to the hook has no selected options.
  const period = meta?.options.periods[selectedOptions?.periods?.[0] ?? '']?.description ?? '';
  return (
    <ChoiceCard
      title={title}
      error={isCardOptionsErrored ? QVLocalisedString('obp.cardError.v2.generic') : undefined}
      options={<Period card={card} meta={meta} onSelect={(periodId) => changeOptions({ periods: [periodId] })} />}
    >
      {legs.map(({ choiceId, label, accessibilityLabel = label }) => (
        <PicturedChoice key={label} picture={findTeam(label)?.logo}>
          <ChoiceSelection
            choiceId={choiceId}
            cardId={id}
            description={label}
            opposingChoiceIds={getOpposingChoiceIds(legs, choiceId)}
            getAccessibilityLabel={(odds) =>
              QVLocalisedString('obp.accessibility.teams.label', { description: accessibilityLabel, period, odds })
            }
            isCardOptionsLoading={isCardOptionsLoading}
            isCardOptionsErrored={isCardOptionsErrored}
          />
        </PicturedChoice>
      ))}
    </ChoiceCard>
  );
}
