/*
 * Shows a great moment such as a touchdown: an animated picture on the team's colour, with a title
 * and a line of words. The type decides the layout, beside each other over the field or one below
 * the other over the whole tracker. PassingLayer gets the full time the highlight lasts, and the
 * Lottie is sped up or slowed down to fill just the moving part of it.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Polygon } from 'react-native-svg';
import { DrawnText } from '../DrawnText';
import { getLottieDurationInMs } from '../animations/lottie/lottieDocument';
import { LottiePlayer } from '../animations/lottie/LottiePlayer';
import { PassingLayer } from '../animations/PassingLayer';
import { type PlayAnimationProps, usePlayMotion } from '../animations/usePlayMotion';
import { useConfigContext } from '../data/ConfigProvider';
import type { TeamDetails } from '../data/GameDataProvider';
import { FONTS } from '../model/looks';
import { isEnumValue } from '../model/isEnumValue';
import { type HighlightField, HighlightFullscreen } from '../model/playKinds';
import { footballLotties } from './footballLotties';

export type Highlight = keyof typeof HighlightField | keyof typeof HighlightFullscreen;

/**
 * The record asks for a title for each type of both kinds, so a new one doesn't compile without
 * it.
 */
const titles: Readonly<Record<Highlight, string>> = {
  Touchdown: 'Touchdown',
  FieldGoal: 'Field goal',
  TurnoverOnDowns: 'Turnover on downs',
  Interception: 'Interception',
  Safety: 'Safety',
  Fumble: 'Fumble',
  Sack: 'Sack',
  HighlightTwoExtraPoints: 'Two points',
};

interface HighlightAnimationProps extends PlayAnimationProps {
  type: Highlight;
  /**
   * Without a team there is no coloured ground and the layer's background shows; without a
   * description too, no words stand below the title.
   */
  team: TeamDetails | undefined;
  /** What it means. */
  description?: string;
}

/** The moment of the play, drawn in the team's colour and named. */
export function HighlightAnimation({ type, team, description = team?.name, ...motion }: HighlightAnimationProps) {
  const { backgroundColor } = useConfigContext();
  // The player is mounted when hasStarted turns true, so the picture doesn't run ahead of its
  // step.
  const { isDisplayed, hasStarted } = usePlayMotion(motion);
  const document = footballLotties[type];
  // This one check picks the layout, the styles and the form of the ground, so they fit together.
  const isTall = isEnumValue(HighlightFullscreen, type);
  const layout = isTall ? tall : wide;
  // The lifetime is movement and rest: 1500 ms and 1000 ms give 2500 ms. The speed concerns the
  // movement alone: a document of 3000 ms in 1500 ms plays at 2. The slanted ground is stretched
  // to its box without keeping its proportions, so its slant is always a sixth of its width.
  return (
    <PassingLayer
      isDisplayed={isDisplayed}
      lifetime={motion.duration + (motion.durationStatic ?? 0)}
      style={{ ...layout.layer, backgroundColor }}
      testID={`highlight-${type}`}
    >
      <View style={layout.picture}>
        {isTall ? (
          <View style={[tall.ground, { backgroundColor: team?.color }]} />
        ) : (
          // Android draws no view aslant.
          <Svg style={wide.ground} viewBox="0 0 120 100" preserveAspectRatio="none">
            <Polygon points="20,0 120,0 100,100 0,100" fill={team?.color ?? 'none'} />
          </Svg>
        )}
        {hasStarted && <LottiePlayer document={document} speed={getLottieDurationInMs(document) / motion.duration} />}
      </View>
      <View style={layout.words}>
        <DrawnText style={styles.title}>{titles[type]}</DrawnText>
        <DrawnText style={styles.description} numberOfLines={2}>
          {description}
        </DrawnText>
      </View>
    </PassingLayer>
  );
}

const white = '#FFFFFF';
/**
 * Shared by both layouts; just the arrangement differs.
 */
const styles = StyleSheet.create({
  title: { color: white, fontFamily: FONTS.bold, fontSize: 22, lineHeight: 26, textTransform: 'uppercase' },
  description: { color: white, fontFamily: FONTS.regular, fontSize: 13, lineHeight: 17 },
});

/** Over the field the words stand beside the picture, over the whole tracker below it. */
const wide = StyleSheet.create({
  layer: { flexDirection: 'row', alignItems: 'center', gap: 20, paddingHorizontal: 16, overflow: 'hidden' },
  picture: { height: '100%', aspectRatio: 1 },
  ground: { position: 'absolute', top: 0, left: '-10%', width: '120%', height: '100%' },
  words: { flex: 1 },
});
/**
 * The ground reaches a whole picture's width beyond each side, three widths in all, so it makes a
 * stripe across the tracker; the layer cuts off what is too much.
 */
const tall = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center', gap: 8, overflow: 'hidden' },
  picture: { height: '62%', aspectRatio: 1 },
  ground: { position: 'absolute', top: 0, bottom: 0, left: '-100%', right: '-100%' },
  words: { alignItems: 'center' },
});
