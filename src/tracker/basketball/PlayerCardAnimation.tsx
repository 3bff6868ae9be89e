/*
 * Shows a card with a player's picture or number, name and action next to the place where the
 * action happened. Cards of one action may all be mounted together: the index gives a card its
 * turn by delaying its start. One shared value, phase, runs from 0 over 1 to 2 and drives the
 * styles of the card, the picture, the ground and the words, so these parts cannot drift apart.
 * usePlayMotion decides how long the card is displayed, which must cover the turns before it as
 * well as its own.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Animated, { ReduceMotion, useSharedValue, withDelay, withSequence, withTiming } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { isWeb } from '#/config/platform/platformChecks';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { DrawnText } from '../DrawnText';
import { type PlayAnimationProps, usePlayMotion } from '../animations/usePlayMotion';
import type { TeamDetails } from '../data/GameDataProvider';
import { FONTS } from '../model/looks';
import type { Point, Size } from '../model/perspective';
import type { DatavizPlayer } from '../model/response';
import { basketTiming } from './basketTiming';

const FADE_IN_MS = 250;
/** Installed apps have smaller cards, their words just large enough to be read. */
const SCALE = isWeb ? 1 : 0.8;
/**
 * 40 by 160 on the web, 32 by 128 in installed apps. The placing below and the styles both build
 * on these, so the clamping fits the size that is drawn.
 */
const HEIGHT = 40 * SCALE;
const WIDTH = 160 * SCALE;
const GAP = 10;

/**
 * The duration is left out because the card works it out from its index.
 */
interface PlayerCardAnimationProps extends Omit<PlayAnimationProps, 'duration'> {
  /** The cards of one action come one after the other. */
  index: number;
  player: DatavizPlayer;
  /** Whose action it was. */
  team: TeamDetails | undefined;
  description: string;
  /** Where it happened, in points of the drawn court. */
  origin: Point;
  court: Size;
  hasHeadshot: boolean;
  testID: string;
}

/** Beside what happened, towards the middle of the court. */
function placeCard({ x, y }: Point, court: Size) {
  // On a web court 666 wide, an origin at x 95 puts the card at 105, right of it; an origin at 571
  // puts it at 401, so that it ends 10 before the origin. The clamps below keep it on the court:
  // at y 20 the top would be -20 and becomes 0.
  const left = x < court.width / 2 ? x + GAP : x - WIDTH - GAP;
  return {
    left: Math.min(Math.max(left, 0), court.width - WIDTH),
    top: Math.min(Math.max(y - HEIGHT, 0), court.height - HEIGHT),
  };
}

/** Behind the number. */
const Jersey = () => (
  <Svg style={styles.jersey} width={22} height={32} viewBox="0 0 17 27" aria-hidden>
    <Path d="M3 1.5L6 .7Q8.5 5 11 .7L14 1.5Q14 8 16.3 10V26.3H.7V10Q3 8 3 1.5Z" fill="none" stroke="#EAF0F6" />
    <Path d="M6 .7Q8.5 5 11 .7Q8.5 2.5 6 .7Z" fill="#000000" opacity={0.2} />
  </Svg>
);

/** Who made the play: comes up beside it, stays to be read, and goes. */
export function PlayerCardAnimation({
  index,
  player,
  team,
  description,
  origin,
  court,
  hasHeadshot,
  testID,
  ...motion
}: PlayerCardAnimationProps) {
  const holds = basketTiming.PlayerCard.moves;
  // Holding 3000 and fading 250 make a turn of 3250 ms. Card 0 is displayed for 3250 and card 1
  // for 6500, the first half of which it spends waiting, invisible.
  const turn = holds + FADE_IN_MS;
  const { isDisplayed } = usePlayMotion({ ...motion, duration: turn * (index + 1) });
  /** 0 before it comes, 1 while it stands, 2 when it has gone. */
  const phase = useSharedValue(0);
  useEffect(() => {
    if (!isDisplayed) return;
    const fade = { duration: FADE_IN_MS };
    // Coming 250, waiting 2750 and going 250 add up to one turn of 3250, so the next card starts
    // when this one has gone. Taking the fade off the wait keeps that sum.
    const coming = withSequence(withTiming(1, fade), withDelay(holds - FADE_IN_MS, withTiming(2, fade)));
    // The last showing left the value at 2 or somewhere on its way; without this the card would
    // not start from invisible.
    phase.set(0);
    // With reduced motion, too: the card would be gone at once.
    phase.set(withDelay(index * turn, coming, ReduceMotion.Never));
  }, [isDisplayed, index, turn, holds, phase]);
  // Halfway in, at 0.5, the card is half opaque and 4 below its place; halfway out, at 1.5, it is
  // half opaque again and 2 above. Both branches meet at 1 with full opacity and no shift.
  const moving = useAnimatedStyle(() => {
    const at = phase.get();
    return { opacity: at < 1 ? at : 2 - at, transform: [{ translateY: at < 1 ? 8 * (1 - at) : -4 * (at - 1) }] };
  }, [phase]);

  // Picture and words come out to both sides.
  const pictureComing = useAnimatedStyle(
    () => ({ transform: [{ translateX: 8 * Math.max(1 - phase.get(), 0) }] }),
    [phase],
  );
  // The ground starts 16 to the left, partly under the face, and slides out from there. The max
  // stops the shift at 0 once phase passes 1, so while going the part moves with the card alone.
  const groundComing = useAnimatedStyle(
    () => ({ transform: [{ translateX: -16 * Math.max(1 - phase.get(), 0) }] }),
    [phase],
  );
  // Capped at 1, as the card itself does the fading out. On the way in both opacities multiply: at
  // 0.5 the words show at a quarter.
  const wordsComing = useAnimatedStyle(() => {
    const part = Math.min(phase.get(), 1);
    return { opacity: part, transform: [{ translateY: 8 * (1 - part) }] };
  }, [phase]);

  // The full name steps in when abbreviatedName is null or undefined, but not when it is an empty
  // string.
  const { name, abbreviatedName, image, number } = player;
  return (
    <Animated.View
      style={[styles.card, placeCard(origin, court), moving, { display: isDisplayed ? 'flex' : 'none' }]}
      testID={testID}
    >
      <View style={[styles.face, { backgroundColor: team?.color ?? '#000000' }]}>
        {hasHeadshot && image ? (
          <>
            {team?.logo && <Image source={{ uri: team.logo }} style={styles.logo} resizeMode="contain" />}
            <Animated.View style={[styles.window, pictureComing]}>
              <Image source={{ uri: image }} style={styles.headshot} resizeMode="contain" />
            </Animated.View>
          </>
        ) : (
          <>
            <Jersey />
            <DrawnText style={styles.number}>{number}</DrawnText>
          </>
        )}
      </View>
      <Animated.View style={[styles.ground, groundComing]}>
        <Animated.View style={wordsComing}>
          <DrawnText style={styles.name} numberOfLines={1}>
            {abbreviatedName ?? name}
          </DrawnText>
          <DrawnText style={styles.description} numberOfLines={1}>
            {description}
          </DrawnText>
        </Animated.View>
      </Animated.View>
    </Animated.View>
  );
}

const white = '#FFFFFF';
/**
 * The window is one and a half cards high and fixed to the bottom, so on a 40 high card it reaches
 * 20 above the top. The card therefore must not clip its overflow. The face's zIndex keeps it over
 * the ground that slides out beside it.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    width: WIDTH,
    height: HEIGHT,
    flexDirection: 'row',
    borderRadius: 5,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.3)',
    zIndex: 1002,
  },
  face: {
    width: HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 5,
    borderBottomLeftRadius: 5,
    zIndex: 1,
  },
  logo: { position: 'absolute', width: HEIGHT, height: HEIGHT, opacity: 0.5 },
  jersey: { position: 'absolute', opacity: 0.3 },
  /** The head rises a little over the card. */
  window: {
    position: 'absolute',
    bottom: 0,
    width: HEIGHT,
    height: 1.5 * HEIGHT,
    alignItems: 'center',
    justifyContent: 'flex-end',
    overflow: 'hidden',
  },
  headshot: { width: 1.1 * HEIGHT, height: 1.1 * HEIGHT },
  number: { color: white, fontFamily: FONTS.bold, fontSize: 14 },
  ground: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: 10 * SCALE,
    borderTopRightRadius: 5,
    borderBottomRightRadius: 5,
    backgroundColor: 'rgba(40, 40, 40, 0.9)',
  },
  name: { color: white, fontFamily: FONTS.regular, fontSize: 10, lineHeight: 13, letterSpacing: 0.3 },
  description: {
    color: white,
    fontFamily: FONTS.bold,
    fontSize: isWeb ? 14 : 12,
    lineHeight: isWeb ? 17.5 : 15,
    letterSpacing: 0.5,
  },
});
