import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { MarketStatus } from '#/services/documents/betting';
import { getMarket } from '#/store/content/marketSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { SUSPENDED_BANNER_SIZE } from '../model/rowSizes';

/** Stands between a market and its selections for as long as it is suspended. */
export function MarketSuspendedBanner({ marketId }: { marketId: string }) {
  const isSuspended = useStateSelector((state) => getMarket(state, marketId)?.marketStatus === MarketStatus.SUSPENDED);
  if (!isSuspended) return null;
  return (
    <Row
      width="100%"
      minHeight={SUSPENDED_BANNER_SIZE}
      alignChildren="center"
      contentPosition="center"
      paddingY="smallest"
      backgroundColor="marketsSuspended"
    >
      <Text color="contentWarning" fontSize="smallcopy" textAlign="center" textTransform="uppercase">
        {QVLocalisedString('markets.marketLayout.suspended')}
      </Text>
    </Row>
  );
}
