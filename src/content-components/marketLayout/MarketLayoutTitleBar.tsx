/*
 * Shows the name of a game with an arrow, its time, and up to two icon buttons at the right.
 * HiddenTouchArea and the Touchable around the name get the same handler, so both lead to the same
 * place, while each icon button has its own. Without onTitleBarClick the Touchable is disabled and
 * doesn't present itself as a button.
 */
import { BodyText, Box, Flex, Icon, Touchable } from '#/design-system/talvora';
import { HiddenTouchArea } from '#/design-system/accessibility/HiddenTouchArea';
import { touchSlop } from '#/design-system/accessibility/touchSlop';
import { ArrowsChevronRight, GeneralStats } from '#/design-system/talvora/icon/generalIcons';
import { GenerosityPromotions } from '#/design-system/talvora/icon/generosityIcons';
import { useTheme } from '#/design-system/talvora/TalvoraProvider';
import { GameTime, type GameTimeProps } from './GameTime';

export interface MarketLayoutTitleBarProps {
  eventName: string;
  gameTimeInformation: GameTimeProps;
  onTitleBarClick?: () => void;
  href?: string;
  onStatsClick?: () => void;
  /**
   * Its presence alone shows the promotions button, whatever the type of the game.
   */
  onPromoTagClick?: () => void;
}

/**
 * Only the touch slop is worked out from this. The two icons below are drawn at their default
 * size, so a change of that size has to be repeated here.
 */
const ICON_SIZE = 16;
/** Two buttons side by side share the room between them. */
const slop = touchSlop(ICON_SIZE, ICON_SIZE);

/** Which game a market belongs to and when it is played; a press anywhere on it opens the game. */
export function MarketLayoutTitleBar({
  eventName,
  gameTimeInformation,
  onTitleBarClick,
  href,
  onStatsClick,
  onPromoTagClick,
}: MarketLayoutTitleBarProps) {
  const { sizes } = useTheme();
  // Serves as the arrow's width and height and, negated, as its right margin. The three must stay
  // equal for the arrow to add nothing to the line: a width of 12 and a margin of -12 make 0.
  const chevronSize = sizes.inlineTextChevronArrowSize;
  // Holds the handler itself when the game is prelive, otherwise something falsy, so it works as a
  // condition. It also shapes the touch areas: with both buttons shown, the promotions button
  // gives up its slop on the right and the statistics button its slop on the left, so neither
  // reaches towards the other; a button that stands alone keeps both sides.
  const hasStats = gameTimeInformation.type === 'prelive' && onStatsClick;
  return (
    <Flex align="center" justify="space-between" testID="market-layout-title-bar">
      <HiddenTouchArea onPress={onTitleBarClick} />
      <Touchable
        accessibilityRole={onTitleBarClick && 'button'}
        disabled={!onTitleBarClick}
        onPress={onTitleBarClick}
        href={href}
        maxWidth="90%"
        flexShrink={1}
        gap="space1"
      >
        {/* Within the text, the arrow follows its last word; taking no room of its own, it never goes to the next line. */}
        <BodyText color="systemInfoContentAccent" numberOfLines={2} ellipsizeMode="tail" pr="space4">
          {`${eventName}\u00A0`}
          <Icon
            as={ArrowsChevronRight}
            color="systemInfoContentAccent"
            width={chevronSize}
            height={chevronSize}
            style={{ marginRight: -chevronSize }}
          />
        </BodyText>
        <GameTime {...gameTimeInformation} />
      </Touchable>
      <Flex align="center" flexShrink={0}>
        {onPromoTagClick && (
          <Touchable
            accessibilityRole="button"
            accessibilityLabel="Promotions"
            hitSlop={{ ...slop, right: hasStats ? 0 : slop.right }}
            onPress={onPromoTagClick}
          >
            <Box testID="promoTagButton">
              <Icon as={GenerosityPromotions} />
            </Box>
          </Touchable>
        )}
        {hasStats && (
          <Touchable
            accessibilityRole="button"
            accessibilityLabel="Statistics"
            hitSlop={{ ...slop, left: onPromoTagClick ? 0 : slop.left }}
            onPress={onStatsClick}
          >
            <Box testID="statsButton" ml={onPromoTagClick ? 'space3' : undefined}>
              <Icon as={GeneralStats} color="systemInfoContentAccent" />
            </Box>
          </Touchable>
        )}
      </Flex>
    </Flex>
  );
}
