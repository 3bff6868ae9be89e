/*
 * Draws a bar with a blurb that takes the free width and the column labels after it. Either part
 * can be absent, and the bar disappears when neither has something to show.
 */
import { Box, Flex } from '#/design-system/talvora';
import type { FlexProps } from '#/design-system/talvora/layout/Flex';
import type { ButtonWidth } from '../oddsButton/oddsButtonSchema';
import { ODDS_BUTTON_DEFAULT_WIDTH } from '../oddsButton/oddsButtonSizes';
import { OddsButtonGridHeader } from '../oddsGrid/OddsButtonGridHeader';
import { MarketBlurb, type MarketBlurbProps } from './MarketBlurb';

interface MarketHeaderProps {
  labels: readonly string[];
  marketBlurb?: MarketBlurbProps;
  /**
   * With "center" the labels also share the full width, and oddsButtonWidth is ignored.
   */
  justifyContent?: FlexProps['justify'];
  oddsButtonWidth?: ButtonWidth;
}

const MAX_LABELS = 3;

/** The column labels of a section of markets, and what these markets are about. */
export function MarketHeader({
  labels,
  marketBlurb,
  justifyContent = 'flex-end',
  oddsButtonWidth = ODDS_BUTTON_DEFAULT_WIDTH,
}: MarketHeaderProps) {
  // Without a blurb the bar needs one to three labels; none or four give no bar. With a blurb this
  // limit doesn't apply, and four labels are drawn too.
  if (!marketBlurb && (labels.length === 0 || labels.length > MAX_LABELS)) return null;
  return (
    <Flex
      width="100%"
      bg="backgroundSurface"
      justify={justifyContent}
      align="center"
      py="space3"
      px="space4"
      borderBottomWidth="borderWidthDefault"
      borderColor="borderSubtle"
    >
      {marketBlurb && (
        <Box flexGrow={1} flexShrink={1} mr="space4">
          <MarketBlurb {...marketBlurb} />
        </Box>
      )}
      {labels.length > 0 && (
        <OddsButtonGridHeader
          labels={labels}
          oddsButtonWidth={justifyContent === 'center' ? 'full' : oddsButtonWidth}
        />
      )}
    </Flex>
  );
}
