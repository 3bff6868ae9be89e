/*
 * Draws the play tracker for a basketball and a football game, with one field for each kind of
 * play. Two builder functions turn a play type into a full response by adding a made-up play to
 * the same base game. Those responses are built once, on import, and stored by type; the sections
 * pass them to a shared component, which gives each to a `Dataviz` as props. A button there plays
 * them all again.
 */
import { useState } from 'react';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Dataviz } from '#/tracker/Dataviz';
import {
  BasketFieldBanner,
  BasketPossession,
  BasketShape,
  FEShape,
  FieldBannerType,
  FieldTransition,
  HighlightField,
  HighlightFullscreen,
  LineMarkers,
} from '#/tracker/model/playKinds';
import type { DatavizResponse, PlayAction } from '#/tracker/model/response';
import type { Competition, Sport } from '#/tracker/model/vocabulary';
import type { GalleryKit } from './galleryTypes.ts';
import { portrait } from './portrait.ts';

const teams = {
  home: { name: 'Port Alden Harbors', abbrName: 'PAH', logo: portrait, color: '#1F5FA8' },
  away: { name: 'Westerlund Gales', abbrName: 'WEG', logo: portrait, color: '#B0342C' },
};
/**
 * The key 7 is the `playerId` that the stats in `game` and the basketball player cards refer to;
 * change one and the others must follow.
 */
const players = {
  7: { name: 'Theo Belquist', abbreviatedName: 'T. Belquist', number: 23, position: 'SG', team: 'Home' },
};
/**
 * The base that both builders spread into their result. It has no play of its own.
 */
const game: DatavizResponse = {
  timestamp: '2026-03-14T18:30:00.000Z',
  gameState: { type: 'InPlay' },
  teamPositions: { left: 'Away', right: 'Home' },
  playerStats: [{ playerId: 7, stats: [{ label: 'PTS', value: 17 }] }],
};

interface PlayedGame {
  sport: Sport;
  comp: Competition;
  /**
   * The keys become the captions above the fields.
   */
  responses: Readonly<Record<string, DatavizResponse>>;
}

/** Every kind of play at once, each on a field of its own. */
function Plays({ sport, comp, responses }: PlayedGame) {
  const { backgroundColors } = useStyleTheme();
  // Part of each column's key, so that raising it from 0 to 1 makes React discard every field and
  // mount a new one, which starts its play afresh. With the name alone as key, the old fields
  // would stay.
  const [round, setRound] = useState(0);
  return (
    <Column gap="base">
      <Button onInteraction={() => setRound(round + 1)}>Play again</Button>
      <Row flexWrap="wrap" gap="base">
        {Object.entries(responses).map(([name, datavizResponse]) => (
          <Column key={`${name} ${round}`} width={350}>
            <Text color="subCopy">{name}</Text>
            <Column height={205}>
              <Dataviz
                source={{ mode: 'props', datavizResponse, teams, players }}
                sport={sport}
                comp={comp}
                backgroundColor={backgroundColors.scoreboardBackground}
                cardColor={backgroundColors.dataVizCardBackground}
              />
            </Column>
          </Column>
        ))}
      </Row>
    </Column>
  );
}

function playBasketball(type: PlayAction['type']): DatavizResponse {
  const playerCards = [{ playerId: 7, description: '+3 points' }];
  const action = { type, key: '1', team: 'Home', coordX: 330, coordY: 180, playerCards };
  const play = { key: type, actions: [action], description: `T. Belquist: ${type}`, possession: 'Home' };
  // The same play object stands at the top and as the sole entry of the sequence. The type serves
  // as hash, so it differs between plays.
  return { ...game, play, sequence: [{ play, animateActionsHash: type, timestamp: '' }] };
}

/**
 * The values of the three kinds are flattened into one list of types, then paired with their
 * responses. As the type is the key, a value that occurred in two kinds would give a single field.
 */
const basketball: PlayedGame = {
  sport: 'BASKET',
  comp: 'NBA',
  responses: Object.fromEntries(
    [BasketShape, BasketFieldBanner, BasketPossession]
      .flatMap((kinds) => Object.values<PlayAction['type']>(kinds))
      .map((type) => [type, playBasketball(type)]),
  ),
};

/**
 * Covers just some play types; `Partial` makes the lookup admit undefined for the rest.
 */
const bannerWords: Readonly<Partial<Record<string, readonly [title: string, description: string]>>> = {
  Gain: ['2nd', '4 yards'],
  FirstDown: ['1st', 'Down, 22 yards'],
  Incomplete: ['Pass', 'Incomplete'],
  Punt: ['Punt', '43 yards'],
  Kickoff: ['Kick', 'Off'],
  Penalty: ['Flag', 'Holding, 10 yards'],
  Timeout: ['Time', 'Out'],
};

function playFootball(type: PlayAction['type']): DatavizResponse {
  // The sample numbers fit together: 84 - 62 gives the 22 yards of `FirstDown`, and 69 - 62 in the
  // play below gives the 7 in '2nd & 7'. Change them together.
  const yards = { yardStart: 62, yardEnd: 84 };
  const lines = { scrimmageMarker: 84, yardMarker: 94 };
  // For 'Punt' this yields 'Punt' and '43 yards'. A type without words falls back to the empty
  // array, which leaves both undefined instead of throwing.
  const [title, description] = bannerWords[type] ?? [];
  const action = { type, key: '1', team: 'Away', ...yards, ...lines, title, description };
  const play = {
    key: type,
    actions: [action],
    description: `T. Belquist: ${type}`,
    possession: 'Away',
    location: '2nd & 7 at PAH 38',
    driveAccumulated: '6 plays, 45 yards',
    scrimmageLine: 62,
    yardLine: 69,
    redZone: type === 'LineMarkers' ? 'Home' : 'None',
  };
  // Unlike the basketball builder, this one adds no sequence.
  return { ...game, play };
}

const football: PlayedGame = {
  sport: 'FOOTBALL',
  comp: 'NFL',
  responses: Object.fromEntries(
    [FEShape, LineMarkers, FieldBannerType, HighlightField, FieldTransition, HighlightFullscreen]
      .flatMap((kinds) => Object.values<PlayAction['type']>(kinds))
      .map((type) => [type, playFootball(type)]),
  ),
};

export default {
  title: 'Tracker',
  sections: { Basketball: () => <Plays {...basketball} />, Football: () => <Plays {...football} /> },
} satisfies GalleryKit;
