/*
 * Draws the chip that shows the selected team option and lets another be chosen. An option for
 * several teams is stored as the list of their ids, and `getSelectedTeamOption` finds it again by
 * comparing that list. Ids without a description are left out of the options.
 */
import { capitalise } from '#/config/text/displayWords';
import { ModalType } from '../../../analytics/cardEvents';
import { OptionChip } from '../../../cards/sheet/OptionChip';
import { useExperienceContext } from '../../experience/ExperienceContext';
import { type GraphCardProps, getCardKey } from '../cardPlace';
import { useCardOptions } from '../options/useCardOptions';
import { getSelectedTeamOption } from './teamOptions';

/** Whose points count: one team's, or both teams'. */
export function TeamOption({ card }: GraphCardProps) {
  const { teams } = useExperienceContext().experience.optionsDescriptions;
  const { selectedOptions, chooseOption } = useCardOptions({
    cardType: card.type,
    card,
    cardKey: getCardKey({ card }),
  });
  const selected = getSelectedTeamOption(teams, selectedOptions?.teams);
  // An empty abbreviation counts as missing, so the description stands in for it. With neither
  // there is no chip.
  const team = selected?.abbr || selected?.description;
  if (!team) return null;
  return (
    <OptionChip
      modalType={ModalType.Teams}
      cardType={card.type}
      text={QVLocalisedString('obp.teamSwitcher.byTeam', { team })}
      accessibilityHint={QVLocalisedString('obp.accessibility.teamOptions.hint')}
      options={(card.options?.teams ?? []).flatMap((id) =>
        teams[id] ? [{ id, label: capitalise(teams[id].description ?? '') }] : [],
      )}
      selectedId={selected.id}
      onSelect={(id) => chooseOption('teams', teams[id]?.compositeIds ?? [id], teams[id]?.description)}
    />
  );
}
