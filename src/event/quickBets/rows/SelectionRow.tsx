/*
 * Draws the selections of one market as buttons, either sharing the row's width or in a band that
 * scrolls sideways. Both components hand their props to drawButtons, which drops the empty
 * entries, picks the button layout from what is left and gives each button, with its key, to a
 * wrap callback. The callback puts it in a column, so the width is decided by the component and
 * the look of the button in one place.
 */
import type { ReactNode } from 'react';
import { GradientWrapperX } from '#/content-components/frames/GradientWrapperX';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Selection } from '#/markets/selections/cell/Selection';
import { SelectionPlayerImages } from '#/event/quickBets/rows/SelectionPlayerImages';

export interface SelectionItem {
  key: string;
  selectionId: number;
  selectionName: string;
  shortSelectionName?: string;
  /** Up to two headshots. */
  images?: readonly (string | undefined)[];
  teamLogo?: string;
}

interface SelectionRowProps {
  selections: readonly (SelectionItem | null | undefined)[];
  marketId: string;
  displayImages?: boolean;
  minHeight?: number;
  centeredDisplay?: boolean;
  compactDisplay?: boolean;
}

/**
 * Handed to the headshots so that they reach the button's edge: at 12 they take up 80 - 12 = 68 of
 * the content's width, while the picture itself is still 80 wide and starts 12 further left. It
 * has to follow the button's real padding.
 */
const BUTTON_PADDING = 12;

function drawButtons(
  { selections, marketId, displayImages, centeredDisplay, compactDisplay }: SelectionRowProps,
  skipVisibilityBasedFetch: boolean,
  wrap: (key: string, button: ReactNode) => ReactNode,
) {
  // Empty entries go before the counting: of [a, null, b] two are left, which makes rows and not
  // blocks, unless centeredDisplay asks for blocks.
  const items = selections.filter((item) => item != null);
  const isBlock = items.length >= 3 || centeredDisplay === true;
  // The index keeps the React keys apart where two selections carry the same key. An empty short
  // name falls back to the full one, and without a first image no headshots are drawn, even if
  // there is a second.
  return items.map(({ key, selectionId, selectionName, shortSelectionName, images, teamLogo }, index) =>
    wrap(
      `${key}-${index}`,
      <Selection
        marketId={marketId}
        selectionId={selectionId}
        selectionName={shortSelectionName || selectionName}
        selectionNameFontSize="default"
        inlineBlock={isBlock}
        inlineRow={!isBlock}
        centeredDisplay={centeredDisplay}
        compactDisplay={compactDisplay}
        skipVisibilityBasedFetch={skipVisibilityBasedFetch}
        startComponent={
          displayImages && images?.[0] ? (
            <SelectionPlayerImages
              firstPlayerImageUrl={images[0]}
              secondPlayerImageUrl={images[1]}
              teamLogoUrl={teamLogo}
              paddingOverride={BUTTON_PADDING}
            />
          ) : undefined
        }
      />,
    ),
  );
}

/** The selections of one market, which share the width. */
export const SelectionRow = (props: SelectionRowProps) => (
  <Row gap="siblingSpace" minHeight={props.minHeight ?? 60}>
    {drawButtons(props, true, (key, button) => (
      <Column key={key} fill>
        {button}
      </Column>
    ))}
  </Row>
);

/** The same for more selections than a screen has room for. */
export function SelectionRowScrolling(props: SelectionRowProps) {
  // The fade at the edges and the row's side padding both use the small spacing, so at rest the
  // first button starts beside the fade and not under it.
  const { spacing } = useStyleTheme();
  return (
    <Box>
      <GradientWrapperX gradientColors="transparentToPlain" gradientEdgeWidth={spacing.small}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          <Row gap="siblingSpace" minHeight={props.minHeight ?? 60} paddingX="small">
            {drawButtons(props, false, (key, button) => (
              <Column key={key} width={91}>
                {button}
              </Column>
            ))}
          </Row>
        </ScrollView>
      </GradientWrapperX>
    </Box>
  );
}
