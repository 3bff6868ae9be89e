import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { ScrollList } from '#/content-components/scrollList/ScrollList';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { MediaTypes } from '#/live/model/liveVocabulary';
import type { MediaTypeEntry } from '#/services/documents/live/liveStatsDocument';

const { BOX_SCORE, LIVE_VIDEO, MATCH_STATS, PLAY_BY_PLAY, QUICK_BETS, VISUALIZATION } = MediaTypes;
const order: readonly string[] = [LIVE_VIDEO, VISUALIZATION, QUICK_BETS, BOX_SCORE, PLAY_BY_PLAY, MATCH_STATS];
/** Others follow as they come. */
const placeOf = ({ mediaType }: MediaTypeEntry) =>
  order.includes(mediaType) ? order.indexOf(mediaType) : order.length;

export interface MediaSwitchProps {
  media: readonly MediaTypeEntry[];
  selected: MediaTypeEntry;
  onChoose(entry: MediaTypeEntry): void;
}

/** What a game can be followed with, side by side. */
export function MediaTabs({ media, selected, onChoose }: MediaSwitchProps) {
  const { gradients } = useStyleTheme();
  const titles: Partial<Record<string, string>> = QVLocalisedString('dataViz.tabs');
  const offered = media
    .filter(({ vizType }) => titles[vizType ?? ''])
    .toSorted((one, other) => placeOf(one) - placeOf(other));
  if (offered.length < 2) return null;

  const drawTab = (entry: MediaTypeEntry, index: number) => {
    const isSelected = entry.mediaType === selected.mediaType;
    const title = titles[entry.vizType ?? ''];
    return (
      <Touchable
        key={entry.mediaType}
        effect="opacity"
        minHeight={44}
        contentPosition="center"
        marginLeft={index === 0 ? 'base' : 0}
        marginRight="base"
        borderBottomWidth={2}
        borderBottomColor={isSelected ? 'primary' : 'invisible'}
        accessibilityRole="tab"
        accessibilityLabel={title}
        accessibilityState={{ selected: isSelected }}
        testID={`data-viz-tab-${title}`}
        onInteraction={() => onChoose(entry)}
      >
        <Text color="dataVizText" fontSize="subheading" fontVariation={isSelected ? 'bold' : undefined}>
          {title}
        </Text>
      </Touchable>
    );
  };
  return (
    <Row backgroundColor="primaryAccent" accessibilityRole="tablist">
      <ScrollList
        data={offered}
        dataRenderer={drawTab}
        showsShadow
        shadowColors={gradients.boxScoreScrollingShadow}
        shadowSpread={12}
      />
    </Row>
  );
}
