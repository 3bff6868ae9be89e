/*
 * Shows the pills in a horizontal scroll view and keeps the selected one marked and near the
 * middle. Each pill reports its layout, which is stored by id; the place of the selected id then
 * feeds both the highlight and the scroll position. A press goes through select, which logs it and
 * hands the id to the owner, and the bar changes only when selectedId comes back as a prop. The
 * highlight is drawn before the pills so that their text lies over it.
 */
import { useEffect, useRef, useState } from 'react';
import {
  type LayoutRectangle,
  type ScrollView as NativeScrollView,
  StyleSheet,
  useWindowDimensions,
} from 'react-native';
import Animated, { useSharedValue, withTiming } from 'react-native-reanimated';
import type { Analytics } from '#/analytics/analyticsTypes';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { EventCategories } from '#/analytics/catalogue/vocabulary';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { PILL_BAR_HEIGHT, PILL_BAR_SPACING_BOTTOM_SMALL } from '../../sportsbook/constants/pillBar';
import { Box } from '../../sportsbook/layout/Box';
import { LinearGradient } from '../../sportsbook/layout/LinearGradient';
import { ScrollView } from '../../sportsbook/lists/ScrollView';
import Pill from './Pill';

function setTaggingAnalytics(analytics: Pick<Analytics, 'log'>, eventLabel: string) {
  analytics.log(EventNames.PILL_SELECTED, { eventCategory: EventCategories.SPORTSBOOK, eventLabel, module: 'pills' });
}

/** Later events of that route carry the value; without a route there is nothing to carry it. */
export function setAnalyticsScreenParam(
  analytics: Pick<Analytics, 'setScreenParams'>,
  key: string,
  value: unknown,
  routeId: string | undefined,
) {
  if (routeId) analytics.setScreenParams(key, value, routeId);
}

/** The coloured ground of the selected pill; it slides from one to the next. */
function PillHighlight({ place: { x, y, width, height } }: { place: LayoutRectangle }) {
  const { backgroundColors, animation } = useStyleTheme();
  const duration = animation.default.timing.fadeOutIn;
  // The argument counts only on the first drawing, so the highlight appears in place at once;
  // later places arrive through the effect below.
  const left = useSharedValue(x);
  const extent = useSharedValue(width);

  // Position and width run for the same duration, so that both edges arrive together when the next
  // pill is wider or narrower.
  useEffect(() => {
    left.set(withTiming(x, { duration }));
    extent.set(withTiming(width, { duration }));
  }, [left, extent, x, width, duration]);

  const sliding = useAnimatedStyle(() => ({ left: left.get(), width: extent.get() }), [left, extent]);
  // Top and height are not animated: a change in them shows at once.
  const ground = { top: y, height, backgroundColor: backgroundColors.pillsSelectedEventPage };
  return <Animated.View style={[styles.highlight, ground, sliding]} />;
}

interface PillBarProps {
  pills: readonly { id: string; title: string }[];
  selectedId: string;
  onSelect: (id: string) => void;
}

/** Tells the screen's later events which pill is selected. */
const SCREEN_PARAM = 'couponPillActive';
const fromLeft = { x: 0, y: 0.5 };
const toRight = { x: 1, y: 0.5 };

/** A scrollable row of filters, one of which is selected. */
export function PillBar({ pills, selectedId, onSelect }: PillBarProps) {
  const { analytics, router } = useDependencies();
  const { width } = useWindowDimensions();
  const bar = useRef<NativeScrollView>(null);
  // Filled one pill at a time as layouts come in, each time on top of the known places, so that
  // reports arriving together do not overwrite one another.
  const [places, setPlaces] = useState<Readonly<Record<string, LayoutRectangle>>>({});
  // Undefined until the selected pill has been laid out, or if no pill has that id; then there is
  // neither highlight nor scrolling.
  const place = places[selectedId];

  useEffect(() => {
    // Brings the pill's middle to the middle of the window. In a window 390 wide, a pill at 300
    // with width 80 gives 300 + 40 - 195 = 145; one at 8 with width 50 gives -162, which becomes
    // 0.
    if (place) bar.current?.scrollTo({ x: Math.max(0, place.x + place.width / 2 - width / 2) });
  }, [place, width]);

  function select({ id, title }: PillBarProps['pills'][number]) {
    // Keeps a repeated press from being logged as a new selection.
    if (id === selectedId) return;
    setTaggingAnalytics(analytics, title);
    // The route id is read before onSelect runs, so the value belongs to the route of the press
    // even if the owner then navigates.
    setAnalyticsScreenParam(analytics, SCREEN_PARAM, title, router.idForCurrentRoute());
    onSelect(id);
  }

  return (
    <Box
      height={PILL_BAR_HEIGHT}
      marginBottom={PILL_BAR_SPACING_BOTTOM_SMALL}
      shadow={{ orientation: 'down', blur: 4 }}
    >
      <LinearGradient fill colors="secondary" start={fromLeft} end={toRight}>
        <ScrollView ref={bar} horizontal showsHorizontalScrollIndicator={false} accessibilityRole="menubar">
          {place && <PillHighlight place={place} />}
          {pills.map((pill, index) => (
            <Pill
              key={pill.id}
              title={pill.title}
              isSelected={pill.id === selectedId}
              isLast={index === pills.length - 1}
              onPress={() => select(pill)}
              onLayout={({ nativeEvent: { layout } }) => setPlaces((known) => ({ ...known, [pill.id]: layout }))}
            />
          ))}
        </ScrollView>
      </LinearGradient>
    </Box>
  );
}

const styles = StyleSheet.create({ highlight: { position: 'absolute', borderRadius: 30 } });
