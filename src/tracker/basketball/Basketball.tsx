/*
 * Draws a basketball game: the court with the actions of the current play, the arrow for
 * possession, the words below, and free throws seen from the line over all of it.
 * `usePlayOnScreen` picks the play and its steps; what it gives as `led` is spread into the
 * element that draws the step. The court's size is known only after layout and reaches the actions
 * through `measureCourt`. A step is drawn either on the court or in the overlay, and
 * `isSeenFromLine` decides which.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isWeb } from '#/config/platform/platformChecks';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { TrackerFrame } from '../TrackerFrame';
import { ContentCard } from '../cards/ContentCard';
import { useConfigContext } from '../data/ConfigProvider';
import { useGameDataContext } from '../data/GameDataProvider';
import { isEnumValue } from '../model/isEnumValue';
import { DATAVIZ_CONTENT_MAX_WIDTH, THEME } from '../model/looks';
import type { Size } from '../model/perspective';
import { FreeThrow } from '../model/playKinds';
import type { DatavizResponse, PlayAction, SequenceItem, TeamReference } from '../model/response';
import { basketTiming } from './basketTiming';
import { BasketCompetition, CourtSide, Features } from '../model/vocabulary';
import { usePlayOnScreen } from '../sequence/usePlayOnScreen';
import { BasketballAction } from './BasketballAction';
import { CourtDrawing } from './CourtDrawing';
import { COURT_DRAWING, measureCourt } from './courtGeometry';
import { FreeThrowPOVAnimation } from './FreeThrowPOVAnimation';
import { PossessionArrowOverlay } from './PossessionArrowOverlay';

/**
 * Shared, so that answers without a sequence give the same array at each call and not a new one.
 */
const noPlays: readonly SequenceItem[] = [];
const listBasketballPlays = ({ sequence = noPlays }: DatavizResponse) => sequence;

/** Whoever does this has the ball then. */
const givesBall: readonly string[] = ['PossessionSwitch', 'Steal', 'Rebound'];

type FreeThrowAction = PlayAction & { type: keyof typeof FreeThrow };

/** The court with what happens on it, and the play in words below. */
export function Basketball() {
  const { comp, backgroundColor, isFeatureEnabled } = useConfigContext();
  const { getTeamDetails } = useGameDataContext();
  const onScreen = usePlayOnScreen(listBasketballPlays);
  const { play, steps, begun, gameBreak, left, right, isOnLeft } = onScreen;
  const [courtSize, setCourtSize] = useState<Size>();
  const court = measureCourt(courtSize);
  const { width } = useDisplayDimensions();

  const fallback = THEME.colors.fieldFallbacks.BASKET;
  // There is no third answer: a team that `isOnLeft` denies counts as standing on the right.
  const sideOf = (team: TeamReference | undefined): CourtSide => (isOnLeft(team) ? CourtSide.Left : CourtSide.Right);

  // The latest begun action that gives the ball wins over the play's own possession. In a play of
  // Away with a switch to Home, Away holds it until the switch has begun, then Home. If that
  // latest action names no team, the play's possession counts and not an earlier action. With
  // neither, no arrow is drawn.
  const holder = begun.findLast(({ type }) => givesBall.includes(type))?.team ?? play?.possession;
  // Also decides whether the overlay exists. When it is off, `isSeenFromLine` is false for every
  // action, so free throws fall to the court and no step is left undrawn.
  const hasViewFromLine = isFeatureEnabled(Features.FreeThrowPOV);
  /** Without that view a free throw is a shot like others. */
  const isSeenFromLine = (action: PlayAction): action is FreeThrowAction =>
    hasViewFromLine && isEnumValue(FreeThrow, action.type);

  // Off the web the content is 60 narrower than the display: 390 leaves 330, if the maximum allows
  // it. On the court the steps come after the drawing and the arrow, so they lie on top. The
  // overlay is a sibling of court and card, covers both, and lets touches through to the card.
  return (
    <TrackerFrame maxWidth={Math.min(isWeb ? width : width - 60, DATAVIZ_CONTENT_MAX_WIDTH)}>
      <View
        style={styles.court}
        onLayout={({ nativeEvent }) => setCourtSize(nativeEvent.layout)}
        aria-hidden
        importantForAccessibility="no-hide-descendants"
        testID="basketball-court"
      >
        <CourtDrawing
          comp={isEnumValue(BasketCompetition, comp) ? comp : BasketCompetition.NBA}
          leftTeamColor={left?.color ?? fallback.Home}
          rightTeamColor={right?.color ?? fallback.Away}
        />
        {!gameBreak && holder && <PossessionArrowOverlay possession={sideOf(holder)} />}
        {steps.map(
          ({ action, item, led, key }) =>
            !isSeenFromLine(action) && (
              <BasketballAction
                key={key}
                {...led}
                action={action}
                item={item}
                court={court}
                ownSide={sideOf(action.team)}
              />
            ),
        )}
      </View>
      <ContentCard {...onScreen} />
      {hasViewFromLine && (
        <View style={[StyleSheet.absoluteFill, styles.overAll]} pointerEvents="none" testID="basket-content-overlay">
          {steps.map(
            ({ action, led, key }) =>
              isSeenFromLine(action) && (
                <FreeThrowPOVAnimation
                  key={key}
                  {...led}
                  type={action.type}
                  duration={basketTiming[action.type].moves}
                  durationStatic={basketTiming[action.type].holds}
                  teamColor={getTeamDetails(action.team)?.color ?? fallback.Home}
                  backgroundColor={backgroundColor}
                />
              ),
          )}
        </View>
      )}
    </TrackerFrame>
  );
}

/**
 * The court's height follows from its width in the proportions of the drawing, so it has its room
 * before anything is measured. `zIndex` and `elevation` go together because Android also orders by
 * elevation.
 */
const styles = StyleSheet.create({
  court: { width: '100%', aspectRatio: COURT_DRAWING.aspectRatio, marginBottom: 4 },
  overAll: { zIndex: 5000, elevation: 5000 },
});
