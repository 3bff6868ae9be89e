/*
 * Draws the media pills of a live game and a fixed list of play-by-play rows. MediaPills holds
 * which medium is selected and passes it to NewPillBar, while the rows carry no state and go one
 * by one through renderPlayByPlayRow. All the sample data is built once when the module loads, so
 * the sections share it.
 */
import { useState } from 'react';
import { LiveMedia } from '#/event/model/eventPageOptions';
import { RowType } from '#/live/playByPlay/data/vocabulary';
import type { PlayByPlayRow } from '#/live/playByPlay/rows/rowRecords';
import { renderPlayByPlayRow } from '#/live/playByPlay/views/renderPlayByPlayRow';
import { NewPillBar } from '#/event/media/NewPillBar';
import type { GalleryKit } from './galleryTypes.ts';
import { portrait } from './portrait.ts';

/**
 * Title, icon and badge of each pill. Whether one is drawn is not decided here: MediaPills adds
 * shouldRender to a copy. The const assertion keeps each id as its own LiveMedia member.
 */
const pills = [
  { id: LiveMedia.STREAM, title: 'Stream Live', toggledTitle: 'Hide Stream', icon: 'videoStreaming' },
  { id: LiveMedia.TRACKER, title: 'Track Live', toggledTitle: 'Hide Tracker', icon: 'soccerPitch' },
  { id: LiveMedia.STATS, title: 'Stats', icon: 'dataVizStats', nNotifications: 2 },
] as const;

/**
 * Hands over the full list of pills with a flag on each instead of a shortened list, so with only
 * STATS in shown the other two still arrive, with shouldRender false.
 */
function MediaPills({ shown }: { shown: readonly LiveMedia[] }) {
  // Undefined means that nothing is selected, as at the start. Pressing the selected pill again
  // brings it back to undefined; pressing another one replaces it.
  const [selectedMedia, select] = useState<LiveMedia>();
  return (
    <NewPillBar
      pills={pills.map((pill) => ({ ...pill, shouldRender: shown.includes(pill.id) }))}
      selectedMedia={selectedMedia}
      isStatsOpen={selectedMedia === LiveMedia.STATS}
      onPillPressCallback={(id) => select(id === selectedMedia ? undefined : id)}
    />
  );
}

/**
 * Builds one pitch row. The key serves both the row and its play, so it must differ from the keys
 * of the other rows.
 */
const pitch = (key: string, number: number, color: string, x: number, y: number, isLastPlay = false) => {
  const play = {
    key,
    number,
    color,
    title: 'Called strike',
    type: 'Fastball',
    speed: 96,
    pitch: { x, y },
    bases: [1, 3],
  };
  // Without the const assertion the type field could widen, and the row would no longer fit its
  // member of the PlayByPlayRow union.
  return { type: RowType.PitchDetail, key, size: 48, play, isLastRow: false, isLastPlay } as const;
};

/** Rows that a game seldom has. */
const rows: PlayByPlayRow[] = [
  { type: RowType.DriveResult, key: 'plain', size: 56, scoreText: 'Safety' },
  { type: RowType.DriveResult, key: 'light', size: 56, scoreText: 'Touchdown', color: '#FFB612', textColor: 'dark' },
  { type: RowType.Loading, key: 'loading', size: 15 },
  { type: RowType.Header, key: 'pitcher', size: 42, title: 'Caleb Whitlund', pitchCount: 47, isLast: false },
  { type: RowType.Update, key: 'update', size: 35, title: 'Now <strong>DUN 1, PEL 2</strong>', isLast: false },
  {
    type: RowType.PitcherSub,
    key: 'sub',
    size: 71,
    title: '<strong>Pitching change:</strong> Wes Larkmoor replaces Caleb Whitlund',
    pitcherInImage: portrait,
    pitcherOutImage: portrait,
    isLast: false,
  },
  { type: RowType.PitchDetailHeadings, key: 'headings', size: 24 },
  pitch('middle', 3, 'blue', 0, 0),
  pitch('low', 2, 'red', 100, 0),
  pitch('wild', 1, 'green', -400, 90, true),
];

export default {
  title: 'Game statistics',
  sections: {
    'Media of a live game': () => <MediaPills shown={[LiveMedia.STREAM, LiveMedia.TRACKER, LiveMedia.STATS]} />,
    'With statistics only': () => <MediaPills shown={[LiveMedia.STATS]} />,
    'Rows of a play-by-play': () => rows.map((row) => <RowOfGame key={row.key} row={row} />),
  },
} satisfies GalleryKit;

/**
 * Can stand below the export that uses it, because the section's function reads it only when
 * rendered, after the module has finished loading.
 */
const RowOfGame = ({ row }: { row: PlayByPlayRow }) => renderPlayByPlayRow(row);
