/*
 * Shows the small parts of a live game page: base and count indicators, possession marks, player
 * images, and rows of selections. The selections come from the first sample market with enough
 * runners, reshaped once at load into items for the selection rows and into rows for MarketGroup.
 * The sections with selections are wrapped in WithPrices; the others need only their props.
 */
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { BaseIndicators } from '#/content-components/scoreboards/bases/BaseIndicators';
import { CircleIndicators } from '#/content-components/scoreboards/bases/CircleIndicators';
import { LiveDot } from '#/live/playByPlay/views/LiveDot';
import { MarketGroup } from '#/live/widgets/MarketGroup';
import { PlayerImage } from '#/live/widgets/PlayerImage';
import { PossessionIndicator } from '#/content-components/scoreboards/gamePage/PossessionIndicator';
import { SelectionRow, SelectionRowScrolling } from '#/event/quickBets/rows/SelectionRow';
import { sampleMarkets } from '#/testing/sampleMarkets';
import type { GalleryKit } from './galleryTypes.ts';
import { portrait } from './portrait.ts';
import { WithPrices } from './WithPrices.tsx';

/**
 * Four runners are the least that fill the rows below: the third row takes the runners at indexes
 * 2 and 3. A market without a runners field counts as having none.
 */
const [market] = sampleMarkets.filter(({ runners = [] }) => runners.length >= 4);
/**
 * If no sample market qualifies, the defaults leave the list of runners empty, so the module still
 * loads and the sections show no selections from it.
 */
const { marketId = '', runners = [] } = market ?? {};
/**
 * The second item gets two images where the others get one, so both cases appear within the same
 * row.
 */
const items = runners.map(({ selectionId, runnerName = '' }, index) => ({
  key: String(selectionId),
  selectionId,
  selectionName: runnerName,
  images: index === 1 ? [portrait, portrait] : [portrait],
  teamLogo: portrait,
}));
/**
 * Covers points of zero, of twelve and not given, since zero and undefined are easily confused in
 * a truthiness test. Each row takes two neighbouring runners, shifted by one: indexes 0 and 1,
 * then 1 and 2, then 2 and 3. The long second title tries out the room for text.
 */
const rows = [0, 12, undefined].map((points, index) => ({
  marketId,
  title: ['Points', 'Points, rebounds and assists of both halves', 'Assists'][index] ?? '',
  points,
  selections: runners.slice(index, index + 2),
}));

/**
 * The first SelectionRow starts with null, an empty place before two items, so it has three places
 * in all. The second MarketGroup gets only the row with zero points, outside a card.
 */
export default {
  title: 'Live widgets',
  sections: {
    'Bases and counts, on a dark board and on a card': () => (
      <Column gap="small">
        <Row gap="base" padding="small" alignChildren="center" backgroundColor="primaryAccent">
          <BaseIndicators bases={[1, 3]} />
          <CircleIndicators slots={4} filledQuantity={3} />
          <CircleIndicators slots={3} filledQuantity={2} />
        </Row>
        <Row gap="base" padding="small" alignChildren="center" backgroundColor="content">
          <BaseIndicators bases={[2]} darkInactive />
          <CircleIndicators slots={4} filledQuantity={1} narrow darkInactive color="scoreBoardBaseIndicatorActive" />
          <LiveDot size={8} />
        </Row>
      </Column>
    ),
    // The last indicator is passed visible as false, to see what remains of it next to the two
    // that are on.
    Possession: () => (
      <Row gap="base" padding="small" backgroundColor="content">
        <PossessionIndicator visible orientation="left" />
        <PossessionIndicator visible isRedZone />
        <PossessionIndicator visible={false} />
      </Row>
    ),
    // Each image gets a different source: a player picture, a team logo, or only a fallback with
    // its own smaller size.
    Players: () => (
      <Row gap="large" padding="small" backgroundColor="content" alignChildren="center">
        <PlayerImage imageSize={46} playerImageUrl={portrait} smallImage={<Text fontSize="tinycopy">LA</Text>} />
        <PlayerImage imageSize={35} teamLogoUrl={portrait} />
        <PlayerImage imageSize={46} fallbackImageUrl={portrait} fallbackImageSize={30} />
      </Row>
    ),
    'Selections of a market': () => (
      <WithPrices>
        <Column gap="base" padding="small">
          <SelectionRow marketId={marketId} selections={[null, ...items.slice(0, 2)]} displayImages />
          <SelectionRow
            marketId={marketId}
            selections={items.slice(0, 3)}
            minHeight={30}
            centeredDisplay
            compactDisplay
          />
          <SelectionRowScrolling marketId={marketId} selections={items} minHeight={44} centeredDisplay compactDisplay />
        </Column>
      </WithPrices>
    ),
    'Markets on a player': () => (
      <WithPrices>
        <Column gap="base" padding="small">
          <MarketGroup markets={rows} showHeader selectionColumns={['Over', 'Under']} />
          <MarketGroup markets={rows.slice(0, 1)} isCard={false} />
        </Column>
      </WithPrices>
    ),
  },
} satisfies GalleryKit;
