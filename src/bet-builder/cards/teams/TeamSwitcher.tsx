/*
 * Shows whose points a card counts and lets the customer pick among the offered participants.
 * Their ids are turned into labelled options for OptionChip; a choice goes to the owner first and
 * is then logged as a filter.
 */
import { capitalise } from '#/config/text/displayWords';
import type { BuilderCard, ExperienceMeta } from '#/services/betBuilder/experienceDocuments';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { logFilterAppliedThunk, ModalType } from '../../analytics/cardEvents';
import { OptionChip } from '../sheet/OptionChip';

interface TeamSwitcherProps {
  card: BuilderCard;
  meta: ExperienceMeta | undefined;
  onSelect(teamId: string): void;
}

/** Whose points count: one team's, or both teams'. */
export function TeamSwitcher({ card, meta, onSelect }: TeamSwitcherProps) {
  const { type, availableOptions, selectedOptions } = card;
  const dispatch = useStoreDispatch();
  const teams = meta?.options.participants.teams ?? {};
  const selectedId = selectedOptions?.participants?.[0]?.id;
  const selected = teams[selectedId ?? ''];
  // With no selected team, or one that the meta doesn't know, there is no abbreviation to show, so
  // nothing is drawn.
  if (!selected) return null;
  return (
    <OptionChip
      modalType={ModalType.Teams}
      cardType={type}
      text={QVLocalisedString('obp.teamSwitcher.byTeam', { team: selected.abbr })}
      accessibilityHint={QVLocalisedString('obp.accessibility.teams.hint')}
      options={(availableOptions?.participants ?? []).flatMap(({ id }) => {
        // An offered id without a team in the meta has no label and is left out.
        const team = teams[id];
        return team ? [{ id, label: capitalise(team.description) }] : [];
      })}
      selectedId={selectedId}
      onSelect={(teamId) => {
        onSelect(teamId);
        const filter = { filterName: 'teams', filterType: 'list', filterValue: teamId, cardType: type } as const;
        dispatch(logFilterAppliedThunk(filter));
      }}
    />
  );
}
