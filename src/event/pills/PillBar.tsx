/*
 * Draws a strip of pills from a list and a selected id, both kept by the caller.
 */
import type { EventPagePill } from '#/services/documents/live/eventPage';
import { Pill } from '#/live/statsTabs/Pill';
import { PillStrip } from '#/live/statsTabs/PillStrip';

interface PillBarProps {
  items: readonly EventPagePill[];
  selectedId: string;
  onPillPressCallback(id: string): void;
}

export function PillBar({ items, selectedId, onPillPressCallback }: PillBarProps) {
  // Without pills there is no strip at all, not an empty tab list.
  if (items.length === 0) return null;
  // Pressing the selected pill does nothing, so the callback hears only of changes.
  return (
    <PillStrip accessibilityRole="tablist">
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
    </PillStrip>
  );
}
