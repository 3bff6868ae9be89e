import { useIsFocused } from '@react-navigation/native';
import { isWeb } from '#/config/platform/platformChecks';
import { KeptView } from '#/design-system/layers/KeptView';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { Sport } from '#/tracker/model/vocabulary';
import type { GameTrackerProps } from './GameTracker';

const HEIGHT = 205;
const places = {
  [Sport.FOOTBALL]: { height: HEIGHT, marginTop: 5 },
  [Sport.BASKET]: { height: HEIGHT, marginTop: 20, marginBottom: 12 },
};
const placeUnderPills = isWeb ? { height: 281 } : { height: HEIGHT, marginTop: 5, marginBottom: 12 };

/** Field and court with their animations are much code: it loads with the first game that is followed on them. */
const GameTracker = lazyPart(async () => (await import('./GameTracker')).GameTracker);

interface TrackerMediaProps extends GameTrackerProps {
  /** The pills above it open and close it; then all sports have the same room. */
  isUnderPills: boolean;
}

/** A game on our own tracker. It rests while another screen is in front, and then goes on from where the game is. */
export function TrackerMedia({ isUnderPills, ...game }: TrackerMediaProps) {
  return (
    <Column backgroundColor="scoreboardBackground" testID="dataviz-reduced">
      <Column {...(isUnderPills ? placeUnderPills : places[game.tracker.sport])}>
        <KeptView isShown={useIsFocused()}>
          <GameTracker {...game} />
        </KeptView>
      </Column>
    </Column>
  );
}
