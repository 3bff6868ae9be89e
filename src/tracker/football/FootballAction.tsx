/*
 * Chooses the drawing for one action of a play and hands it what it needs. The kind of the action
 * picks the component, the timing table gives its durations, and the game data gives the team's
 * name, logo and colour. What ties the step to the sequence, ref and onEnd, goes through untouched
 * in the motion.
 */
import type { PlayAnimationProps } from '../animations/usePlayMotion';
import { useGameDataContext } from '../data/GameDataProvider';
import { isEnumValue } from '../model/isEnumValue';
import { THEME } from '../model/looks';
import { FEShape, FieldBannerType, FieldTransition, HighlightField, HighlightFullscreen } from '../model/playKinds';
import type { PlayAction } from '../model/response';
import { footballTiming } from './footballTiming';
import { TeamSide } from '../model/vocabulary';
import { BallAnimation } from './BallAnimation';
import { FieldBannerAnimation } from './FieldBannerAnimation';
import type { FieldMeasures } from './fieldGeometry';
import { HighlightAnimation } from './HighlightAnimation';
import { RotatedFieldAnimation } from './RotatedFieldAnimation';

interface FootballActionProps extends Pick<PlayAnimationProps, 'ref' | 'onEnd'> {
  action: PlayAction;
  field: FieldMeasures;
}

/** These are about a team, not about yards. */
const bannersWithLogo: readonly string[] = [FieldBannerType.Penalty, FieldBannerType.Timeout];

/**
 * Used for the lines on the field too. A type needs an entry in footballTiming, as the cast hides
 * a missing one from the compiler.
 */
export function timingOf({ type }: PlayAction) {
  const { moves, holds } = footballTiming[type as keyof typeof footballTiming];
  return { duration: moves, durationStatic: holds };
}

/** One action of a play, as its kind is drawn. */
export function FootballAction({ action, field, ...led }: FootballActionProps) {
  const { getTeamDetails } = useGameDataContext();
  // The order counts, as yardStart falls back to yardEnd: with just an end at 30 the ball starts
  // and stays at 30, and without yards both are 0.
  const { type, title = '', description, yardEnd = 0, yardStart = yardEnd } = action;
  const team = getTeamDetails(action.team);
  const motion = { ...led, ...timingOf(action) };
  if (isEnumValue(FEShape, type)) {
    const way = { shape: type, yardStart, yardEnd, field };
    return <BallAnimation {...motion} {...way} teamColor={team?.color ?? '#000000'} />;
  }
  if (isEnumValue(FieldBannerType, type)) {
    const teamLogo = bannersWithLogo.includes(type) ? team?.logo : undefined;
    return <FieldBannerAnimation {...motion} title={title} description={description} teamLogo={teamLogo} />;
  }
  if (isEnumValue(FieldTransition, type)) {
    // The end zone belongs to the other side than the one that kicks. For an unknown team this
    // comes out as the home side.
    const defending = getTeamDetails(team?.side === TeamSide.Home ? TeamSide.Away : TeamSide.Home);
    const endZoneColor = defending?.color ?? THEME.colors.fieldFallbacks.FOOTBALL.Away;
    return <RotatedFieldAnimation {...motion} type={type} endZoneColor={endZoneColor} />;
  }
  if (isEnumValue(HighlightField, type) || isEnumValue(HighlightFullscreen, type)) {
    return <HighlightAnimation {...motion} type={type} team={team} description={description} />;
  }
  // Kinds without a drawing of their own here, such as LineMarkers, come to this.
  return null;
}
