/*
 * Lists a player's markets as lines of title, running count and price cells, either in a bordered
 * card or bare. MarketGroup decides on the header and the corners; each MarketLine draws one
 * market and passes the analytics source on to its selections. Labels and prices line up because
 * both use SELECTION_WIDTH and the same gap.
 */
import { StatsBox } from '#/content-components/scoreboards/StatsBox';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { BoxStyleProps } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import { DEFAULT_ROW_HEIGHT, SELECTION_WIDTH } from '#/markets/model/layout/layoutKinds';
import { Selection } from '#/markets/selections/cell/Selection';
import { useIsNarrow } from '#/design-system/sportsbook/display/useIsNarrow';
import { useMarketLineHeight } from './useMarketLineHeight';

export interface MarketGroupRow {
  marketId: string;
  title: string;
  /** What the player has so far of what the market counts. */
  points?: number;
  /**
   * Their order decides the column each price stands in. Nothing here matches them with the
   * header's labels, so selectionColumns has to follow the same order.
   */
  selections: readonly { selectionId: number }[];
}

interface MarketGroupProps {
  markets?: readonly MarketGroupRow[];
  showHeader?: boolean;
  /**
   * The labels also serve as React keys, so they have to differ from one another.
   */
  selectionColumns?: readonly string[];
  isCard?: boolean;
  containerStyles?: Pick<BoxStyleProps, 'marginTop' | 'marginRight' | 'marginBottom' | 'marginLeft'>;
  /** Where the group is shown, for analytics. */
  selectionSource?: string;
}

const RADIUS = 5;
const roundedTop = { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS };
const roundedBottom = { borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS };

/**
 * The empty Column takes the free width above the titles and pushes the labels over the prices.
 */
const Header = ({ columns }: { columns: readonly string[] }) => (
  <Row
    minHeight={36}
    alignChildren="center"
    paddingX="small"
    gap="siblingSpace"
    backgroundColor="cardHighlight"
    style={roundedTop}
  >
    <Column fill />
    {columns.map((label) => (
      <Text
        key={label}
        width={SELECTION_WIDTH}
        textAlign="center"
        fontSize="subtitle"
        fontVariation="condensed"
        textTransform="uppercase"
      >
        {label}
      </Text>
    ))}
  </Row>
);

const wideTitle = { numberOfLines: 2 } as const;
/** Beside two prices there is room for one word in a line. */
const narrowTitle = { numberOfLines: 3, fontSize: 'smallcopy', lineHeight: 'small' } as const;

function MarketLine({ marketId, title, points, selections, source }: MarketGroupRow & { source?: string }) {
  // Taller than the price cells by the theme's siblingSpace, which keeps the prices of
  // neighbouring lines apart.
  const height = useMarketLineHeight();
  const isNarrow = useIsNarrow();
  // A count of 0 is passed on as the text "0"; only undefined leaves the box without a stat.
  return (
    <Row height={height} alignChildren="center" gap="siblingSpace">
      <Text fill {...(isNarrow ? narrowTitle : wideTitle)}>
        {title}
      </Text>
      <StatsBox stat={points === undefined ? undefined : String(points)} />
      {selections.map(({ selectionId }) => (
        <Box key={selectionId} width={SELECTION_WIDTH} height={DEFAULT_ROW_HEIGHT}>
          <Selection marketId={marketId} selectionId={selectionId} module={source} />
        </Box>
      ))}
    </Row>
  );
}

/** Markets on one player, each with its prices. */
export function MarketGroup({
  markets = [],
  showHeader = false,
  selectionColumns,
  isCard = true,
  containerStyles,
  selectionSource,
}: MarketGroupProps) {
  if (markets.length === 0) return null;
  // The header needs a card, showHeader and labels together; a bare group has none even if
  // showHeader is set.
  const columns = isCard && showHeader ? selectionColumns : undefined;
  // Under a header the card rounds only its lower corners, as the header rounds the upper ones.
  // Alone it rounds all four.
  const card = {
    minHeight: 63,
    paddingX: 'small',
    borderWidth: 1,
    borderColor: 'internal',
    style: columns ? roundedBottom : { ...roundedTop, ...roundedBottom },
  } as const;
  return (
    <Column {...containerStyles}>
      {columns && <Header columns={columns} />}
      <Column contentPosition="center" {...(isCard && card)}>
        {markets.map((market, index) => (
          <MarketLine key={index} {...market} source={selectionSource} />
        ))}
      </Column>
    </Column>
  );
}
