/*
 * Puts the football tracker together from the play that usePlayOnScreen has on screen. The steps
 * of that play are sorted by kind into layers: shapes, highlights and banners over the field,
 * transitions over field and card, fullscreen highlights over the whole frame. Each step carries
 * in led what ties it to the sequence, and that is handed on to the drawing. The field is measured
 * on layout, and all that is placed by yards uses this one measure.
 */
import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { TrackerFrame } from '../TrackerFrame';
import { ContentCard } from '../cards/ContentCard';
import { useConfigContext } from '../data/ConfigProvider';
import { getUiStateFromGameState } from '../model/gameState';
import { isEnumValue } from '../model/isEnumValue';
import { BEYOND_CONTENT, THEME, TOP_PADDING } from '../model/looks';
import type { Size } from '../model/perspective';
import {
  FEShape,
  FieldBannerType,
  FieldTransition,
  HighlightField,
  HighlightFullscreen,
  LineMarkers,
  RedZoneAnimation,
} from '../model/playKinds';
import { CourtSide } from '../model/vocabulary';
import { usePlayOnScreen } from '../sequence/usePlayOnScreen';
import { FieldDrawing } from './FieldDrawing';
import { FIELD_DRAWING, measureField } from './fieldGeometry';
import { FieldMarkersAnimation } from './FieldMarkersAnimation';
import { FootballAction, timingOf } from './FootballAction';
import { hasMarkers, listFootballPlays } from './footballSteps';
import { RedZoneOverlay } from './RedZoneOverlay';

/** The field with what happens on it, and the play in words below. */
export function AmericanFootball() {
  const { supportedAnimations } = useConfigContext();
  const onScreen = usePlayOnScreen(listFootballPlays);
  const { play, steps, gameBreak } = onScreen;
  // Undefined until the first layout, so measureField has to cope with a field without a size.
  const [fieldSize, setFieldSize] = useState<Size>();
  const field = measureField(fieldSize);

  // Where it isn't known who plays on which side, the left half takes the home colour and the
  // right one the away colour.
  const fallback = THEME.colors.fieldFallbacks.FOOTBALL;
  const left = onScreen.left ?? { color: fallback.Home };
  const right = onScreen.right ?? { color: fallback.Away };
  // The data can say None for no red zone; it becomes undefined, so that one check below covers
  // both.
  const defending = play?.redZone === 'None' ? undefined : play?.redZone;
  // When this is false, neither the red zone nor the lines are drawn, whatever the play says.
  const isDownOn = getUiStateFromGameState(gameBreak?.type).isWithMarkersState;
  // The step that moves the lines isn't drawn by drawActions: its led and its timing go to the
  // markers, which are on the field before it too.
  const lines = steps.find(({ action }) => isEnumValue(LineMarkers, action.type));

  // Draws the steps of the given kinds in a layer that fills its parent and lets touches through.
  // Steps of other kinds leave nothing in it, so a layer may be empty.
  const drawActions = (kinds: Readonly<Record<string, string>>, testID: string, place?: ViewStyle) => (
    <View style={[StyleSheet.absoluteFill, place]} pointerEvents="none" testID={testID}>
      {steps.map(
        ({ key, led, action }) =>
          isEnumValue(kinds, action.type) && <FootballAction key={key} {...led} action={action} field={field} />,
      )}
    </View>
  );
  // Later layers lie over earlier ones, so their order matters. The keys matter as well: another
  // defending team mounts a new red zone, which glows afresh, and another play mounts new lines,
  // which begin at its own yards. Without a step for the lines the duration is 0 and there is no
  // next place, so they stay where the play has them.
  return (
    <TrackerFrame overlay={drawActions(HighlightFullscreen, 'fullscreen-highlight-overlay')}>
      <View
        style={styles.field}
        onLayout={({ nativeEvent }) => setFieldSize(nativeEvent.layout)}
        aria-hidden
        importantForAccessibility="no-hide-descendants"
        testID="football-field"
      >
        <FieldDrawing left={left} right={right} />
        {defending && isDownOn && supportedAnimations.includes(RedZoneAnimation.RedZone) && (
          <RedZoneOverlay
            key={defending}
            defendingTeam={defending}
            side={onScreen.isOnLeft(defending) ? CourtSide.Left : CourtSide.Right}
          />
        )}
        {play && isDownOn && hasMarkers(play) && (
          <View style={StyleSheet.absoluteFill} pointerEvents="none" testID="line-markers-overlay">
            <FieldMarkersAnimation
              key={play.key}
              {...lines?.led}
              {...(lines ? timingOf(lines.action) : { duration: 0 })}
              play={play}
              next={lines?.action}
              field={field}
            />
          </View>
        )}
        {drawActions(FEShape, 'shapes-overlay')}
        {drawActions(HighlightField, 'highlight-overlay', styles.beyondField)}
        {drawActions(FieldBannerType, 'banner-overlay')}
      </View>
      <ContentCard {...onScreen} />
      {drawActions(FieldTransition, 'content-overlay')}
    </TrackerFrame>
  );
}

const styles = StyleSheet.create({
  field: { width: '100%', aspectRatio: FIELD_DRAWING.aspectRatio, marginBottom: 4 },
  /** Great moments take the whole width of the tracker. */
  beyondField: { top: -TOP_PADDING, left: BEYOND_CONTENT, right: BEYOND_CONTENT },
});
