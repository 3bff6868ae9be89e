import { toIconName } from '#/design-system/sportsbook/icons/iconSets';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { MediaTypes } from '#/live/model/liveVocabulary';
import type { MediaSwitchProps } from './MediaTabs';

/** Lies over the game and leads from its video to its tracker and back. */
export function MediaToggle({ media, selected, onChoose }: MediaSwitchProps) {
  const video = media.find(({ mediaType }) => mediaType === MediaTypes.LIVE_VIDEO);
  const tracker = media.find(({ mediaType }) => mediaType === MediaTypes.VISUALIZATION);
  if (!video || !tracker) return null;
  const next = selected.mediaType === video.mediaType ? tracker : video;
  const sides = [
    { entry: video, icon: 'videoStreaming' },
    { entry: tracker, icon: toIconName(tracker.vizIcon) ?? 'baseballField' },
  ] as const;
  return (
    <Touchable
      absolute
      top="siblingSpace"
      left="base"
      zIndex={10}
      direction="row"
      paddingX="smaller"
      paddingY="smallest"
      borderRadius={100}
      backgroundColor="neutral"
      hitSlop={6}
      accessibilityRole="button"
      accessibilityLabel={QVLocalisedString(`dataViz.tabs.${next === video ? 'vid' : 'viz'}`)}
      onInteraction={() => onChoose(next)}
    >
      {sides.map(({ entry, icon }) => {
        const isSelected = entry.mediaType === selected.mediaType;
        return (
          <Column
            key={entry.mediaType}
            width={28}
            height={28}
            borderRadius={50}
            alignChildren="center"
            contentPosition="center"
            backgroundColor={isSelected ? 'plain' : 'transparent'}
          >
            <Icon name={icon} size={14} fill={isSelected ? 'copy' : 'contentDefault'} />
          </Column>
        );
      })}
    </Touchable>
  );
}
