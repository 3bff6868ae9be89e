/*
 * Draws the over and under choices of a line, with a team switcher and a period picker. Choosing a
 * team or a period goes to changeOptions, which keeps the other option, drops the line and
 * requests the card anew. A failure reaches the choices as a flag and the frame as a message.
 */
import type { BuilderCardProps } from '../cardProps';
import { ChoiceSelection } from '../choice/ChoiceSelection';
import { getOpposingChoiceIds } from '../choice/opposingChoices';
import { ChoiceCard } from '../frame/ChoiceCard';
import { Period } from '../periods/Period';
import { useCardOptions } from '../options/useCardOptions';
import { LineSign } from './LineSign';
import { PicturedChoice } from './PicturedChoice';
import { TeamSwitcher } from './TeamSwitcher';

/** More or less than a line: of one team or both, in the game or a part of it. */
export function OverUnder({ card, eventId, meta }: BuilderCardProps) {
  const { id, title, legs = [], selectedOptions } = card;
  const { changeOptions, isCardOptionsLoading, isCardOptionsErrored } = useCardOptions(card, eventId);
  // These two descriptions serve the spoken labels. If nothing is selected, or the meta doesn't
  // know the id, they become empty and the card is drawn all the same.
  const period = meta?.options.periods[selectedOptions?.periods?.[0] ?? '']?.description ?? '';
  const team = meta?.options.participants.teams[selectedOptions?.participants?.[0]?.id ?? '']?.description ?? '';
  // The order of legs carries meaning: the first gets the upright arrow and later ones the turned
  // arrow, so over has to come before under. The index is the key because a new line may change
  // the labels while the places stay.
  return (
    <ChoiceCard
      title={title}
      error={isCardOptionsErrored ? QVLocalisedString('obp.cardError.v2.generic') : undefined}
      options={
        <>
          <TeamSwitcher
            card={card}
            meta={meta}
            onSelect={(teamId) => changeOptions({ participants: [{ id: teamId, type: 'TEAM' }] })}
          />
          <Period card={card} meta={meta} onSelect={(periodId) => changeOptions({ periods: [periodId] })} />
        </>
      }
    >
      {legs.map(({ choiceId, label }, index) => (
        <PicturedChoice key={index} picture={<LineSign isUnder={index > 0} />}>
          <ChoiceSelection
            choiceId={choiceId}
            cardId={id}
            description={label}
            opposingChoiceIds={getOpposingChoiceIds(legs, choiceId)}
            getAccessibilityLabel={(odds) =>
              QVLocalisedString('obp.accessibility.overUnder.label', { line: label, team, period, odds })
            }
            isCardOptionsLoading={isCardOptionsLoading}
            isCardOptionsErrored={isCardOptionsErrored}
          />
        </PicturedChoice>
      ))}
    </ChoiceCard>
  );
}
