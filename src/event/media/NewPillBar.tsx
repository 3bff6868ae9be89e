import type { IconName } from '#/design-system/sportsbook/icons/iconSets';
import { LiveMedia } from '#/event/model/eventPageOptions';
import { Pill } from '../../live/statsTabs/Pill';
import { PillStrip } from '../../live/statsTabs/PillStrip';

export interface MediaPill {
  id: LiveMedia;
  title: string;
  /** While it is selected. */
  toggledTitle?: string;
  icon: IconName;
  shouldRender: boolean;
  nNotifications?: number;
}

interface NewPillBarProps {
  pills: readonly MediaPill[];
  selectedMedia?: LiveMedia;
  /** The statistics open over the page, whatever medium shows on it. */
  isStatsOpen: boolean;
  onPillPressCallback?: (id: LiveMedia) => void;
}

const statsPills: readonly LiveMedia[] = [LiveMedia.STATS, LiveMedia.EXTERNAL_STATS];

/** What a live game can be followed with. Stream and tracker share the width that the statistics leave. */
export function NewPillBar({ pills, selectedMedia, isStatsOpen, onPillPressCallback }: NewPillBarProps) {
  const shown = pills.filter(({ shouldRender }) => shouldRender);
  if (shown.length === 0) return null;
  return (
    <PillStrip testID="new-pill-bar">
      {shown.map(({ id, title, toggledTitle = title, icon, nNotifications }) => {
        const isSelected = id === LiveMedia.STATS ? isStatsOpen : id === selectedMedia;
        return (
          <Pill
            key={id}
            id={id}
            title={isSelected ? toggledTitle : title}
            icon={isSelected ? 'hide' : icon}
            nNotifications={nNotifications}
            isSelected={isSelected}
            isToggleable
            fill={!statsPills.includes(id) || (id === LiveMedia.STATS && shown.length === 1)}
            onPress={() => onPillPressCallback?.(id)}
          />
        );
      })}
    </PillStrip>
  );
}
