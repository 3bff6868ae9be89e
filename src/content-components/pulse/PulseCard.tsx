/*
 * Draws a ready-made bet as a card of fixed height: a header with picture and title, a divider,
 * and a body with the bet beside its button. The item's type decides the body. A single keeps its
 * current line in `usePulseLine`, which feeds both the stepper and the odds button, while other
 * types list their legs and bet them together through `PulseParlaySelection`. The texts present on
 * the item choose the title's layout and the matching measures at once.
 */
import { PulseNarrativeExpMultiVariants } from '#/config/flags/variants';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Text } from '#/design-system/sportsbook/text/Text';
import { PopularBetStatus, ResultIconSize } from './PopularBetStatus';
import { pulseCardWithShorterTitleStyles, pulseDefaultCardStyles, pulseDefaultIconStyles } from './pulseCardStyles';
import { PulseCardTitle } from './PulseCardTitle';
import { findLineIndex } from './pulseLines';
import { PulseParlaySelection } from './PulseParlaySelection';
import { PulseLines, usePulseLine } from './PulseSingle';
import { PulseCardType, type PulseItem, type PulseLeg } from './pulseTypes';
import { SelectionCell } from './selectionCell';

interface PulseLegsProps {
  legs: readonly PulseLeg[];
  cardId: string;
  /** For bets that may hold the same runner twice. */
  useIndexForLegKey?: boolean;
  /**
   * Also sets the room for text: one line per leg beside a marker, up to four without.
   */
  hasMarkers: boolean;
}

/** What a card's bet is made of, a row for each leg. */
function PulseLegs({ legs, cardId, useIndexForLegKey = false, hasMarkers }: PulseLegsProps) {
  // The same runner twice in one market would give two equal keys, which React can't tell apart.
  // With `useIndexForLegKey` they end in `-0` and `-1` instead.
  return (
    <Column>
      {legs.map(({ marketId, selectionId, description }, index) => (
        <Row
          key={`${marketId}-${selectionId}-${cardId}${useIndexForLegKey ? `-${index}` : ''}`}
          alignChildren="center"
          gap="smaller"
        >
          {hasMarkers && (
            <PopularBetStatus
              isFirstLeg={index === 0}
              isLastLeg={index === legs.length - 1}
              iconSize={ResultIconSize.SMALL}
            />
          )}
          <Text shrink fontSize="smallcopy" lineHeight="default" numberOfLines={hasMarkers ? 1 : 4}>
            {description}
          </Text>
        </Row>
      ))}
    </Column>
  );
}

interface PulseCardProps {
  item: PulseItem;
  cardId: string;
  useIndexForLegKey?: boolean;
}

const IMAGE_SIZE = 36;
const image = { width: IMAGE_SIZE, height: IMAGE_SIZE, borderRadius: pulseDefaultIconStyles.borderRadius };

/** The service writes a narrative only where customers are to see it. */
function narrativeOf({ shortTitle, narrative }: PulseItem) {
  // Both texts are needed. If one is missing, the default measures go with no experiment at all,
  // and `PulseCardTitle` then falls back to the full title. Styles and experiment are returned
  // together because the header's height and line count have to suit the title that is drawn.
  if (!shortTitle || !narrative) return { styles: pulseDefaultCardStyles };
  return {
    styles: pulseCardWithShorterTitleStyles,
    experiment: {
      isNarrativeExperimentSupported: true,
      variant: PulseNarrativeExpMultiVariants.SHORTER_TITLE_COMBINED_NARRATIVE,
    },
  };
}

/** A ready-made bet: why, what, and one button that bets it. */
export function PulseCard({ item, cardId, useIndexForLegKey }: PulseCardProps) {
  // An item without `cardType` counts as a single, and one without `options` has no lines to step
  // through.
  const {
    title,
    shortTitle,
    narrative,
    imageURL,
    legs,
    options = [],
    position,
    cardType = PulseCardType.SINGLE,
  } = item;
  const { styles, experiment } = narrativeOf(item);
  // Called for each type of card, since a hook can't be skipped, though only singles use what it
  // returns.
  const { line, oddsChange, stepTo } = usePulseLine(item);
  const isSingle = cardType === PulseCardType.SINGLE;
  // A single whose current line isn't among its options shows its legs as text instead of a
  // stepper, and can still be bet through the same `SelectionCell`.
  const hasLines = isSingle && findLineIndex(options, line) >= 0;
  // Spread onto whichever of the two bet buttons is drawn, so both report the same source and
  // position.
  const analyticsContext = { selectionSourceId: item.id, position };
  // The card doesn't grow with its bet. The list of legs may be as high as the body row and
  // scrolls inside it beyond that.
  return (
    <Column
      backgroundColor="content"
      height={styles.card.height}
      borderRadius={styles.card.borderRadius}
      contentPosition="center"
      paddingX="siblingSpace"
    >
      <Row height={styles.header.height} alignChildren="center" gap={pulseDefaultIconStyles.offset}>
        {imageURL ? (
          <Box marginTop={pulseDefaultIconStyles.top} marginLeft={pulseDefaultIconStyles.left}>
            <Image src={imageURL} style={image} resizeMode="cover" aria-hidden />
          </Box>
        ) : null}
        <Column fill>
          <PulseCardTitle
            title={title}
            shortTitle={shortTitle}
            narrative={narrative}
            titleLineCount={styles.header.titleLineCount}
            {...experiment}
          />
        </Column>
      </Row>
      <Box height={1} marginX={styles.header.dividerMargin} backgroundColor="rowDivider" />
      <Row height={styles.body.height} alignChildren="center" gap="siblingSpace">
        <Column fill>
          {hasLines ? (
            <PulseLines item={item} options={options} line={line} onStep={stepTo} />
          ) : (
            <ScrollView nestedScrollEnabled style={{ maxHeight: styles.body.height }}>
              <PulseLegs legs={legs} cardId={cardId} useIndexForLegKey={useIndexForLegKey} hasMarkers={!isSingle} />
            </ScrollView>
          )}
        </Column>
        <Box {...styles.oddsButton}>
          {isSingle ? (
            <SelectionCell
              {...analyticsContext}
              {...line}
              module="pulse"
              isBetTailoringEnabled
              oddsChange={oddsChange}
            />
          ) : (
            <PulseParlaySelection
              {...analyticsContext}
              legs={legs}
              americanOdds={item.americanOdds}
              decimalOdds={item.decimalOdds}
              isLocked={item.isLocked}
            />
          )}
        </Box>
      </Row>
    </Column>
  );
}
