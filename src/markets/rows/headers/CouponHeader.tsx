import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ArrowAction } from '#/design-system/sportsbook/buttons/ArrowAction';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { getCouponTitle } from '#/store/content/cardSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import type { DisplayMarketHeaderTitle } from '../../model/layout/displayOptions';
import { DEFAULT_ROW_HEIGHT } from '../../model/layout/layoutKinds';
import type { CouponHeaderRow } from '../../model/rows/contentRows';
import { couponHeaderAnalyticsHandler } from '../parts/rowLogs';

interface CouponHeaderProps extends Pick<CouponHeaderRow, 'couponId' | 'couponGroupId' | 'numberOfGames' | 'boldText'> {
  isExpanded: boolean;
  onClick(couponGroupId: string): void;
  showBottomBorder?: boolean;
  displayMarketHeaderTitle: DisplayMarketHeaderTitle;
}

/** Opens and closes a group of games. */
export function CouponHeader({
  couponId,
  couponGroupId,
  numberOfGames,
  boldText = false,
  isExpanded,
  onClick,
  showBottomBorder = false,
  displayMarketHeaderTitle,
}: CouponHeaderProps) {
  const { analytics } = useDependencies();
  const title = useStateSelector((state) =>
    displayMarketHeaderTitle.shouldDisplayHeaderTitle ? getCouponTitle(state, couponId) : '',
  );
  const games = QVLocalisedString('markets.horizontalCoupon.gamesAvailable', { number: numberOfGames });
  function toggleSection() {
    onClick(couponGroupId);
    couponHeaderAnalyticsHandler(analytics)(isExpanded, title);
  }
  return (
    <Box
      backgroundColor="content"
      height={DEFAULT_ROW_HEIGHT}
      borderBottomColor="internal"
      borderBottomWidth={showBottomBorder ? 1 : 0}
    >
      <ArrowAction expanded={isExpanded} toggleSection={toggleSection} accessibilityLabel={title}>
        <Text fill numberOfLines={1} fontSize="subheading" fontVariation={boldText ? 'bold' : undefined}>
          {title}
        </Text>
        {numberOfGames > 1 && (
          <Column marginTop={1} marginLeft="smaller" marginRight="small">
            <Text color="subCopy" accessibilityLabel={games} numberOfLines={1}>
              {games}
            </Text>
          </Column>
        )}
      </ArrowAction>
    </Box>
  );
}
