/*
 * Draws a market on one line, with its label beside the selections when it has one. The number of
 * selections decides between plain cells and a strip that scrolls sideways; the label decides how
 * wide that part may be and, with the scrolling, which sides keep their padding.
 */
import { GradientWrapperX } from '#/content-components/frames/GradientWrapperX';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import type { SelectionsRow } from '../model/rowRecords';
import { COMPACT_ROW_MAXWIDTH, COMPACT_SELECTION_WIDTH } from '../model/rowSizes';
import { SelectionRowCompact } from './SelectionRowCompact';
import { gapsOf, LabelLogo } from './SelectionRowWrapper';

/**
 * Three cells of 64 take 192, more than the 160 of COMPACT_ROW_MAXWIDTH beside a label; two take
 * 128 and fit.
 */
const SCROLLS_FROM = 3;

/** A market in one line: its label at one end, its few selections at the other. */
export function AnyByOneCompactRow({ row }: { row: SelectionsRow }) {
  const { spacing } = useStyleTheme();
  const { selections, market } = row;
  const { marketId, marketLabel, marketLabelLogo } = market;
  const isScrolling = selections.length >= SCROLLS_FROM;
  // A logo alone counts as a label; an empty marketLabel without a logo doesn't.
  const hasLabel = Boolean(marketLabel || marketLabelLogo);
  const cells = (
    <SelectionRowCompact selections={selections} marketId={marketId} selectionWidth={COMPACT_SELECTION_WIDTH} />
  );
  // A scrolling strip gives up the padding on the right, and on the left too when no label stands
  // there, so that it runs to the edge of the row. The cells don't shrink, so a long label has to
  // give way.
  return (
    <Row
      {...gapsOf(row)}
      alignChildren="center"
      contentDistribution="space-between"
      paddingLeft={hasLabel || !isScrolling ? 'screenEdge' : 0}
      backgroundColor="content"
    >
      {hasLabel && (
        <Row shrink alignChildren="center" paddingRight="siblingSpace">
          {marketLabelLogo ? <LabelLogo logo={marketLabelLogo} isBeforeLabel={Boolean(marketLabel)} /> : null}
          {marketLabel ? <Text shrink>{marketLabel}</Text> : null}
        </Row>
      )}
      <Box
        width={hasLabel ? undefined : '100%'}
        maxWidth={hasLabel ? COMPACT_ROW_MAXWIDTH : undefined}
        flexShrink={0}
        paddingRight={isScrolling ? 0 : 'screenEdge'}
      >
        {isScrolling ? (
          <GradientWrapperX gradientColors="transparentToPlain" gradientEdgeWidth={spacing.base}>
            <ScrollView horizontal showsHorizontalScrollIndicator={false}>
              <Box paddingX="small">{cells}</Box>
            </ScrollView>
          </GradientWrapperX>
        ) : (
          cells
        )}
      </Box>
    </Row>
  );
}
