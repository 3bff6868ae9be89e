import { type ReactNode, useState } from 'react';
import { roomForText } from '#/config/theme/textScale';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Measure } from '#/design-system/sportsbook/layout/Measure';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { getCompetitorsByEventName } from '#/markets/model/layout/eventNames';
import { ContextualSearchPageType } from '#/services/search/searchMethods';
import type { ContextOfPage } from './searchContext';

const AMERICAN_SEPARATOR = ' @ ';
/** Beyond it the label stands on two lines. */
const LINE_HEIGHT = 24;

const Bold = ({ children }: { children: ReactNode }) => <Text fontVariation="bold">{children}</Text>;

/** A game's name on two lines, broken after whom it names first. */
export function wrapText(eventName: string): string {
  const [first] = getCompetitorsByEventName(eventName);
  if (!first?.name || first.name === eventName) return eventName;
  return `${first.name}\n${eventName.replace(first.name, '').trimStart()}`;
}

function StyledItem({ searchItem, awayPitcher, homePitcher, isWrapped }: ContextOfPage & { isWrapped: boolean }) {
  const [away, home, ...others] = searchItem.split(AMERICAN_SEPARATOR);
  if (!awayPitcher || !homePitcher || !home || others.length > 0) {
    return <Bold>{isWrapped ? wrapText(searchItem) : searchItem}</Bold>;
  }
  return (
    <>
      <Bold>{away}</Bold>
      {` (${awayPitcher})\n`}
      <Bold>{`@ ${home}`}</Bold>
      {` (${homePitcher})`}
    </>
  );
}

interface ContextualSearchIndicatorProps extends ContextOfPage {
  onClearContextualSearch(): void;
}

/** Tells that only one page is searched, and offers the others. */
export function ContextualSearchIndicator({ onClearContextualSearch, ...context }: ContextualSearchIndicatorProps) {
  const [labelHeight, setLabelHeight] = useState(0);
  const isEvent = context.pageType === ContextualSearchPageType.EVENT;
  return (
    <Row
      minHeight={44}
      alignChildren="center"
      contentDistribution="space-between"
      paddingLeft="screenEdge"
      backgroundColor="content"
      zIndex={1}
      shadow={{ orientation: 'down', blur: 4 }}
    >
      <Box shrink paddingY="small">
        <Measure onLayout={({ height }) => setLabelHeight(labelHeight || height)}>
          <Text>
            {QVLocalisedString('search.contextualSearch.label')}
            <StyledItem {...context} isWrapped={isEvent && labelHeight > roomForText(LINE_HEIGHT)} />
          </Text>
        </Measure>
      </Box>
      <Touchable
        height={44}
        contentPosition="center"
        paddingX="screenEdge"
        accessibilityRole="button"
        accessibilityLabel={QVLocalisedString('search.contextualSearch.accessibleContextualClearLabel', {
          searchItem: context.searchItem,
        })}
        onInteraction={onClearContextualSearch}
      >
        <Text color="link">{QVLocalisedString('search.contextualSearch.clear')}</Text>
      </Touchable>
    </Row>
  );
}
