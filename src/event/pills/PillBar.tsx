import { ScrollView } from 'react-native';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { EventPagePill } from '#/services/documents/live/eventPage';
import { Pill } from '#/live/statsTabs/Pill';

/** On a narrow phone, or with large text, they are wider than the screen. */
const centred = { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 4 } as const;

interface PillBarProps {
  items: readonly EventPagePill[];
  selectedId: string;
  onPillPressCallback(id: string): void;
}

export function PillBar({ items, selectedId, onPillPressCallback }: PillBarProps) {
  if (items.length === 0) return null;
  return (
    <Row accessibilityRole="tablist" backgroundColor="scoreboardBackground">
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={centred}>
        {items.map(({ id, title, nNotifications }) => (
          <Pill
            key={id}
            id={id}
            title={title}
            nNotifications={nNotifications}
            isSelected={id === selectedId}
            onPress={() => id !== selectedId && onPillPressCallback(id)}
          />
        ))}
      </ScrollView>
    </Row>
  );
}
