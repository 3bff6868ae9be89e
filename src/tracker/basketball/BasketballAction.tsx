/*
 * Turns one action of a play into its animation on the court and adds cards for its players where
 * that feature is on. The type picks the animation, and the action's coordinates, converted by
 * `court`, give the place that moments, shots and cards share. `useCombinedHandle` joins animation
 * and cards, so that the caller leads them with one `ref` and hears a single `onEnd`.
 */
import { LottieAnimation } from '../animations/LottieAnimation';
import { useCombinedHandle } from '../animations/useCombinedHandle';
import type { PlayAnimationProps } from '../animations/usePlayMotion';
import { useConfigContext } from '../data/ConfigProvider';
import { useGameDataContext } from '../data/GameDataProvider';
import type { Point } from '../model/perspective';
import type { PlayStep } from '../sequence/useLinearAnimationSequence';
import { basketTiming } from './basketTiming';
import { CourtSide, Features } from '../model/vocabulary';
import { basketballLotties } from './basketballLotties';
import { applyFieldSizeScale, type CourtMeasures, getSrcCoordXShotAnimation } from './courtGeometry';
import { FoulAnimation } from './FoulAnimation';
import { PlayerCardAnimation } from './PlayerCardAnimation';
import { PossessionSwitchAnimation } from './PossessionSwitchAnimation';
import { ShotAnimation } from './ShotAnimation';

interface BasketballActionProps extends Pick<PlayAnimationProps, 'ref' | 'onEnd'>, Pick<PlayStep, 'action' | 'item'> {
  court: CourtMeasures;
  /** Where the action's team stands. */
  ownSide: CourtSide;
}

/**
 * A type that is neither here nor a possession switch or foul is drawn as a shot, so a new kind
 * that isn't one needs an entry.
 */
const moments: Readonly<Partial<Record<string, keyof typeof basketballLotties>>> = {
  Jumpball: 'Jumpball',
  TipOff: 'Jumpball',
  Steal: 'Steal',
  Rebound: 'Rebound',
  Block: 'Block',
  DunkMade: 'DunkMade',
};
const MOMENT_SIZE = { width: 160, height: 160 };

/** Around the place where it happened. */
function placeMoment({ x, y }: Point, court: CourtMeasures) {
  // `y` is already in the court's scale; the division takes that out again before the size is
  // worked out.
  const { width, height } = applyFieldSizeScale(y / court.scale.y, MOMENT_SIZE, court.size);
  // The point lies in the middle across and 70 percent down: 160 by 160 at 200, 150 gives left 120
  // and top 38. `right` and `bottom` are unset because `LottieAnimation` puts this over
  // `absoluteFill`, which pins all four edges.
  return { left: x - width / 2, top: y - height * 0.7, right: undefined, bottom: undefined, width, height };
}

/** One action of a play on the court: what happened, with the cards of those who made it. */
export function BasketballAction({ action, item, court, ownSide, ref, onEnd }: BasketballActionProps) {
  // Each element takes its handle under a name of its own; two with the same name would replace
  // one another, and the end would come too early.
  const part = useCombinedHandle(ref, onEnd);
  const { isFeatureEnabled } = useConfigContext();
  const { getTeamDetails, players } = useGameDataContext();
  const { type, coordX = 0, coordY = 0, playerCards = [] } = action;
  const team = getTeamDetails(action.team);
  // The type must have an entry in `basketTiming`, since `moves` and `holds` are read from it at
  // once.
  const timing = basketTiming[type as keyof typeof basketTiming];
  const motion = { duration: timing.moves, durationStatic: timing.holds };
  const isMiss = type.endsWith('Miss');
  const place = { x: coordX, y: coordY };
  // For a miss, `x` is replaced before the conversion, so the cards start from the changed place,
  // too.
  const origin = court.calculatePosition(isMiss ? { ...place, x: getSrcCoordXShotAnimation(place) } : place);
  const moment = moments[type];

  // One branch is taken, so exactly one element gets the handle named `action`. A shot goes to the
  // rim across from the team's own side: from Left to the right one.
  function drawAction() {
    const main = { ...part('action'), ...motion };
    if (type === 'PossessionSwitch') return <PossessionSwitchAnimation {...main} team={team} courtSide={ownSide} />;
    if (type === 'Foul') return <FoulAnimation {...main} team={team} />;
    if (moment) {
      return <LottieAnimation {...main} document={basketballLotties[moment]} placement={placeMoment(origin, court)} />;
    }
    return (
      <ShotAnimation
        {...main}
        court={court}
        from={origin}
        rim={ownSide === CourtSide.Left ? court.rims.right : court.rims.left}
        isMiss={isMiss}
        teamColor={team?.color ?? '#000000'}
        testID={`${item.animateActionsHash}-${action.key}`}
      />
    );
  }

  return (
    <>
      {drawAction()}
      {isFeatureEnabled(Features.PlayerCards) &&
        playerCards.map(({ playerId, description = '' }, index) => {
          // An unknown player gets no card and registers no handle, so the action's end doesn't
          // wait for one. The other cards keep their `index`.
          const player = players?.[playerId];
          return (
            player && (
              <PlayerCardAnimation
                // One player may have done two things.
                key={index}
                {...part(`card ${index}`)}
                index={index}
                player={player}
                team={team}
                description={description}
                origin={origin}
                court={court.size}
                hasHeadshot={isFeatureEnabled(Features.PlayerHeadshots)}
                testID={`player-card-${playerId}-${item.timestamp}`}
              />
            )
          );
        })}
    </>
  );
}
