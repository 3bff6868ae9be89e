/*
 * Draws the strip of ready-made bets on a gradient panel with its logo, slogan and line art. The
 * header size picks the measures, while theme and direction together pick the ground. The panel is
 * built once and then placed either in a vertical scroll view with the footer messages or straight
 * into the column, where the cards scroll sideways by themselves. Along with it the markets of all
 * cards are registered under the row's key, so two strips need different values of `listKey`.
 */
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { useCardWidthInRow } from '#/design-system/sportsbook/display/useCardWidthInRow';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import type { BackgroundColor } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import { WrapperForResponsibleGamingMessageAndFooterMessage } from '#/navigation/responsibleGaming/WrapperForResponsibleGamingMessageAndFooterMessage';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { InterestedMarketsLifecycleHandler } from '../interest/InterestedIds';
import { PulseCard } from './PulseCard';
import { pulseDefaultCardStyles } from './pulseCardStyles';
import { PulseGradientWrapper } from './PulseGradientWrapper';
import {
  CONTAINER_BOTTOM_MARGIN,
  LINE_LOGO_RIGHT,
  LINE_LOGO_TOP,
  LOGO_LEFT,
  PULSE_HEADER_ASSET_MAP,
} from './pulseHeaderAssets';
import { getAllMarketIds, getBoxPadding } from './pulseLayout';
import { PulseCardsOrientation, type PulseCardsOrigins, type PulseHeaderSize, type PulseItem } from './pulseTypes';

interface PulseHeaderProps {
  items?: readonly PulseItem[];
  /** Of the row that holds the strip. */
  listKey: string;
  /**
   * Matters only while there are no items: cards that are already there stay visible during a
   * reload.
   */
  isLoading?: boolean;
  backgroundColor?: BackgroundColor;
  layoutConfig: { header: PulseHeaderSize; isCardListVertical: boolean; origin: PulseCardsOrigins };
}

const { gradient } = pulseDefaultCardStyles;

/**
 * Takes the height of the card gradient, so the panel doesn't collapse while it has no cards.
 */
function Placeholder({ isLoading }: { isLoading: boolean }) {
  const { buttonCopy } = useStyleTheme().textColors;
  return (
    <Column width="100%" height={gradient.height} alignChildren="center" contentPosition="center">
      {isLoading ? (
        <ProgressView dotColor={buttonCopy} />
      ) : (
        <>
          <Text fontSize="title" color="buttonCopy">
            {QVLocalisedString('pulse.emptyState.title')}
          </Text>
          <Text fontSize="default" color="buttonCopy">
            {QVLocalisedString('pulse.emptyState.subtitle')}
          </Text>
        </>
      )}
    </Column>
  );
}

function Cards({ items, isVertical }: { items: readonly PulseItem[]; isVertical: boolean }) {
  // Called for vertical lists too, since a hook must run on every render.
  const widthInRow = useCardWidthInRow(gradient.width);
  const cardWidth = isVertical ? undefined : widthInRow;
  // Bets of several legs have an empty market id and selection 0, so two with the same title would
  // share a key without the index: "Goals" in third place gets "Goals--0-2". The price is that a
  // card which changes place is mounted anew and loses its local state.
  const cards = items.map((item, index) => {
    const { title, marketId, selectionId, pageType } = item;
    return (
      <Column
        key={`${title}-${marketId}-${selectionId}-${index}`}
        {...getBoxPadding(index === 0, true, true, pageType, isVertical, true)}
        marginBottom={isVertical ? 'siblingSpace' : gradient.height - pulseDefaultCardStyles.card.height}
      >
        <Column width={cardWidth}>
          <PulseCard item={item} cardId={item.id} useIndexForLegKey />
        </Column>
      </Column>
    );
  });
  // The caller's scroll view already moves a vertical list, so the cards come back bare.
  if (isVertical) return cards;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      {cards}
    </ScrollView>
  );
}

/** The pulse: ready-made bets on a panel of their own, as a carousel or, on the live page, one below the other. */
export function PulseHeader({
  items = [],
  listKey,
  isLoading = false,
  backgroundColor,
  layoutConfig,
}: PulseHeaderProps) {
  const { type } = useStyleTheme();
  const { header, isCardListVertical } = layoutConfig;
  // What remains in `grounds` after the measures are taken out is the part keyed by theme mode. A
  // new measure in the asset map should be named here as well, or it ends up among the grounds.
  const { logo, logoTop, headingRight, headingTop, wrapperTopPadding, headerTopPadding, ...grounds } =
    PULSE_HEADER_ASSET_MAP[header];
  const art = grounds[type][isCardListVertical ? PulseCardsOrientation.VERTICAL : PulseCardsOrientation.HORIZONTAL];
  // With no items this is an empty list, and the handler below is still mounted with it.
  const marketIds = getAllMarketIds(items);
  // Logo, slogan and line art are absolute and take no room, so the top padding alone keeps the
  // cards clear of them: 52 + 0 for SMALL, 0 + 136 for LARGE. The line art ignores touches so that
  // it can't catch those meant for a card.
  const panel = (
    <PulseGradientWrapper assetConfig={art}>
      <Box absolute top={LINE_LOGO_TOP} right={LINE_LOGO_RIGHT} interactionEnabled={false}>
        <Icon name={art.lineArt} />
      </Box>
      <Box absolute top={logoTop} left={LOGO_LEFT}>
        <Icon name={logo} fill="buttonCopy" title={QVLocalisedString('app.tabs.pulse')} />
      </Box>
      <Text
        absolute
        top={headingTop}
        right={headingRight}
        fontSize="tinycopy"
        fontVariation="bold"
        letterSpacing={1}
        color="buttonCopy"
      >
        {QVLocalisedString('pulse.slogan')}
      </Text>
      <Column paddingTop={wrapperTopPadding + headerTopPadding}>
        {items.length > 0 ? (
          <Cards items={items} isVertical={isCardListVertical} />
        ) : (
          <Placeholder isLoading={isLoading} />
        )}
      </Column>
    </PulseGradientWrapper>
  );
  // The handler stands outside the choice of layout, so a change of direction doesn't unmount it
  // and drop its markets.
  return (
    <Column
      fill={isCardListVertical}
      backgroundColor={backgroundColor}
      marginBottom={isCardListVertical ? CONTAINER_BOTTOM_MARGIN.VERTICAL : CONTAINER_BOTTOM_MARGIN.HORIZONTAl}
    >
      <InterestedMarketsLifecycleHandler uniqueKey={`pulse-${listKey}`} idsToFetch={marketIds} />
      {isCardListVertical ? (
        <ScrollView>
          {panel}
          <WrapperForResponsibleGamingMessageAndFooterMessage showSession />
        </ScrollView>
      ) : (
        panel
      )}
    </Column>
  );
}
