/*
 * Links the type of a card to the component that draws it, and tells which types of group can be
 * shown. Several types may share one view, as dynamic lines and player props do here.
 */
import type { ComponentType } from 'react';
import { Flag } from '#/config/flags/flag';
import type { BuilderCardProps } from '../cardProps';
import { DynamicLineCard } from '../lines/DynamicLineCard';
import { StaticLineCard } from '../lines/StaticLineCard';
import { PlayerCombos } from '../playerCombos/PlayerCombos';
import { HeadToHead } from '../players/HeadToHead';
import { OverUnder } from '../teams/OverUnder';
import { TeamChoice } from '../teams/TeamChoice';
import { TouchdownsCard } from '../touchdowns/TouchdownsCard';

/** The view of each kind of card. A kind that the app doesn't know yet isn't drawn. */
export const AVAILABLE_CHAPI_CARDS: Readonly<Partial<Record<string, ComponentType<BuilderCardProps>>>> = {
  DYNAMIC_LINE: DynamicLineCard,
  HEAD_TO_HEAD: HeadToHead,
  OVER_UNDER: OverUnder,
  PLAYER_COMBOS: PlayerCombos,
  PLAYER_PROPS: DynamicLineCard,
  STATIC_LINE: StaticLineCard,
  TEAM_CHOICE: TeamChoice,
  TOUCHDOWNS: TouchdownsCard,
};

const groupTypes: readonly string[] = ['HEAD_TO_HEAD', 'OPPORTUNITY_FIRST'];

/**
 * Of these types only PLAYER_COMBOS hangs on a flag. It is read anew on each call, and anything
 * but a plain true, undefined included, counts as off.
 */
export const isGroupAvailable = (type: string): boolean =>
  groupTypes.includes(type) || (type === 'PLAYER_COMBOS' && QVFeatureFlags.get(Flag.ZEP_ENABLE_PLAYER_COMBOS) === true);
