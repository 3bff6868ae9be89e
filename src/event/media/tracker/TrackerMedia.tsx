import { useIsFocused } from '@react-navigation/native';
import { Activity } from 'react';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { Sport } from '#/tracker/model/vocabulary';
import type { GameTrackerProps } from './GameTracker';

const HEIGHT = 205;
const margins = { [Sport.FOOTBALL]: { top: 5, bottom: 0 }, [Sport.BASKET]: { top: 20, bottom: 12 } };

/** Field and court with their animations are much code: it loads with the first game that is followed on them. */
const GameTracker = lazyPart(async () => (await import('./GameTracker')).GameTracker);

/** A game on our own tracker. It rests while another screen is in front, and then goes on from where the game is. */
export function TrackerMedia(props: GameTrackerProps) {
  const { top, bottom } = margins[props.tracker.sport];
  return (
    <Column backgroundColor="scoreboardBackground" testID="dataviz-reduced">
      <Column height={HEIGHT} marginTop={top} marginBottom={bottom}>
        <Activity mode={useIsFocused() ? 'visible' : 'hidden'}>
          <GameTracker {...props} />
        </Activity>
      </Column>
    </Column>
  );
}
