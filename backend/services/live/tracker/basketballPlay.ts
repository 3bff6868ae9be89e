import type { PlayAction, SequenceItem } from '#/tracker/model/response';
import type { BasketShape } from '#/tracker/model/playKinds';
import { createRandom, type Random } from '../../../world/model/random.ts';
import { otherSide } from '../../../world/sports/plays.ts';
import type { Play, SideName, SportEvent } from '../../../world/worldTypes.ts';
import { sideTexts } from '../teams.ts';

// A play of basketball as the tracker draws it, on a court of 1,128 by 600. The visitors attack to the right.

const COURT = { width: 1128, height: 600 };
const RIM_FROM_BASELINE = 63;
const LAST_PLAYS = 6;

/** How far from the rim each shot is taken. */
const distances = { DunkMade: [10, 20], Layup: [25, 60], TwoPoint: [90, 240], ThreePoint: [288, 320] } as const;

/** A place on the half that the side attacks. */
function placeShot(side: SideName, [nearest, furthest]: readonly [number, number], random: Random) {
  const distance = random.between(nearest, furthest);
  // Three-pointers from the corners would lie out of bounds.
  const angle = random.between(-1, 1);
  const fromBaseline = RIM_FROM_BASELINE + Math.cos(angle) * distance;
  return {
    coordX: Math.round(side === 'away' ? COURT.width - fromBaseline : fromBaseline),
    coordY: Math.round(COURT.height / 2 + Math.sin(angle) * distance),
  };
}

type Action = Omit<PlayAction, 'key'>;

function drawActions(play: Play, random: Random): Action[] {
  const { side, points, players } = play;
  const playerWith = (statistic: string) =>
    players.find(({ statistics }) => (statistics as string[]).includes(statistic))?.playerId;
  const card = (playerId: number | undefined, description: string) =>
    playerId === undefined ? [] : [{ playerId, description }];

  const shooter = playerWith('shotAttempts');
  if (shooter === undefined) {
    const thief = otherSide(side);
    return [{ type: 'Steal', team: sideTexts[thief], ...placeShot(side, [150, 400], random) }];
  }
  const isThree = playerWith('threePointAttempts') !== undefined;
  const near = random.chance(0.5) ? 'Layup' : 'TwoPoint';
  const kind = isThree ? 'ThreePoint' : near;
  const team = sideTexts[side];
  if (points > 0) {
    const isDunk = kind === 'Layup' && random.chance(0.4);
    const type: BasketShape = isDunk ? 'DunkMade' : `${kind}Made`;
    const cards = [...card(shooter, `+${points} points`), ...card(playerWith('assists'), 'Assist')];
    const place = placeShot(side, distances[isDunk ? 'DunkMade' : kind], random);
    return [
      { type, team, ...place, playerCards: cards },
      { type: 'PossessionSwitch', team: sideTexts[otherSide(side)] },
    ];
  }
  const rebound = placeShot(side, [40, 110], random);
  return [
    { type: `${kind}Miss`, team, ...placeShot(side, distances[kind], random), playerCards: card(shooter, 'Missed') },
    {
      type: 'Rebound',
      team: sideTexts[otherSide(side)],
      ...rebound,
      playerCards: card(playerWith('rebounds'), 'Rebound'),
    },
  ];
}

/** Before the first play there is the jump ball in the middle. */
const tipOff: SequenceItem = {
  play: {
    key: 'tip-off',
    description: 'Tip-off',
    actions: [{ type: 'TipOff', key: 'tip-off-0', coordX: COURT.width / 2, coordY: COURT.height / 2 }],
  },
  animateActionsHash: 'TipOff',
  timestamp: 'tip-off',
};

/** The last plays, newest last. A play looks the same whenever it is asked for. */
export function listBasketballPlays(event: SportEvent): SequenceItem[] {
  if (event.plays.length === 0) return [tipOff];
  const first = Math.max(event.plays.length - LAST_PLAYS, 0);
  return event.plays.slice(first).map((play, index) => {
    const key = String(first + index);
    const random = createRandom(event.eventId * 1000 + first + index);
    const actions = drawActions(play, random).map((action, position) => ({ ...action, key: `${key}-${position}` }));
    const { description, side } = play;
    return {
      play: { key, description, possession: sideTexts[side], actions },
      animateActionsHash: actions.map(({ type }) => type).join(),
      timestamp: key,
    };
  });
}
