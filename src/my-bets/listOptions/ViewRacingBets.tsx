import { isRacingFeatureActive } from '#/casino/racing/isRacingFeatureActive';
import { isDateTimeOlderThan24Hrs } from '#/config/dates/pastTime';
import { useMinutes } from '#/config/rendering/useMinutes';
import { RouteNames } from '#/config/routes/routeNames';
import { StorageKey } from '#/config/storage/storageKeys';
import { useStoredText } from '#/config/storage/useStoredText';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row, type RowProps } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Link } from '#/navigation/links/Link';
import { useStateSelector } from '#/store/useStateSelector';
import { getOtherStateModal } from '../model/myBetsSlice';

const toMyBets = { pathExtension: '#my-bets' };

/** Who has just been at the races finds those bets there, not here. */
export function ViewRacingBets({ marginTop }: Pick<RowProps, 'marginTop'>) {
  const isOtherState = useStateSelector(getOtherStateModal) !== null;
  const hasRaced = !isDateTimeOlderThan24Hrs(useStoredText(StorageKey.RACING_VISIT_DATE_AND_TIME), useMinutes());
  if (!isRacingFeatureActive() || isOtherState || !hasRaced) return null;
  return (
    <Row
      gap="siblingSpace"
      marginX="screenEdgeHalf"
      marginTop={marginTop}
      marginBottom="siblingSpace"
      padding="small"
      borderRadius="default"
      backgroundColor="informationBackground"
    >
      <Icon name="horseRacing" size={17} fill="information" />
      <Column fill>
        <Text color="copy" fontVariation="bold">
          {QVLocalisedString('myBets.viewRacingBets.title')}
        </Text>
        <Text color="copy" fontSize="smallcopy">
          {QVLocalisedString('myBets.viewRacingBets.body')}
        </Text>
        <Link
          route={RouteNames.RACING}
          parameters={toMyBets}
          accessibilityRole="link"
          minHeight={44}
          contentPosition="center"
        >
          <Text color="link">{QVLocalisedString('myBets.viewRacingBets.linktext')}</Text>
        </Link>
      </Column>
    </Row>
  );
}
