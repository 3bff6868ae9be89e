import { useEffect, useRef, useState } from 'react';
import { type ScrollView as NativeScrollView, StyleSheet } from 'react-native';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Pill } from '#/design-system/talvora';
import { hapticFeedback } from '#/shell/device/haptics';

interface PillBarProps {
  pills: readonly { id: string; title?: string }[];
  selectedId: string;
  onSelect(id: string): void;
}

/** Chooses which card of a group shows. The chosen pill moves to the left edge of the screen. */
export function PillBar({ pills, selectedId, onSelect }: PillBarProps) {
  const { screenEdge } = useStyleTheme().spacing;
  const bar = useRef<NativeScrollView>(null);
  const [places, setPlaces] = useState<Readonly<Record<string, number>>>({});
  const place = places[selectedId];
  useEffect(() => {
    if (place !== undefined) bar.current?.scrollTo({ x: place - screenEdge });
  }, [place, screenEdge]);

  function select(id: string) {
    onSelect(id);
    // The chosen one may have been scrolled away.
    if (id === selectedId && place !== undefined) bar.current?.scrollTo({ x: place - screenEdge });
    hapticFeedback('impactLight');
  }
  return (
    <ScrollView
      ref={bar}
      horizontal
      showsHorizontalScrollIndicator={false}
      accessibilityRole="tablist"
      style={styles.bar}
      contentContainerStyle={styles.pills}
    >
      <Row gap="siblingSpace" paddingX="screenEdge" paddingBottom="base">
        {pills.map(({ id, title = '' }, index) => (
          <Column
            key={id}
            testID={`pill-${index}-${id}`}
            onLayout={({ nativeEvent: { layout } }) => setPlaces((known) => ({ ...known, [id]: layout.x }))}
          >
            <Pill
              large
              selected={id === selectedId}
              label={QVLocalisedString('obp.accessibility.pill', { title, index: index + 1, total: pills.length })}
              accessibilityRole="tab"
              onPress={() => select(id)}
            >
              {title}
            </Pill>
          </Column>
        ))}
      </Row>
    </ScrollView>
  );
}

// As wide as the screen: centred as a whole, a long row would begin out of reach. Few pills stand in the middle.
const styles = StyleSheet.create({ bar: { width: '100%' }, pills: { flexGrow: 1, justifyContent: 'center' } });
