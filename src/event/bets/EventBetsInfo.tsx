import { EnvironmentCountry } from '#/config/environment/hostTypes';
import { getSportsbookCountry } from '#/config/session/sessionSelectors';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';

/** Where bets are that the list doesn't hold. */
export function EventBetsInfo() {
  const isCanada = useStateSelector(getSportsbookCountry) === EnvironmentCountry.CANADA;
  const districtTerm = isCanada ? 'province' : QVLocalisedString('app.districtTerm');
  return (
    <Row
      margin="siblingSpace"
      padding="small"
      gap="small"
      borderWidth={1}
      borderColor="information"
      borderRadius="default"
      backgroundColor="informationBackgroundLight"
    >
      <Icon name="information" size={17} fill="information" />
      <Text shrink fontSize="smallcopy">
        <Text fontSize="smallcopy" fontVariation="bold">
          {QVLocalisedString('eventBets.infoBox.prefix')}
        </Text>
        {QVLocalisedString('eventBets.infoBox.suffix', { districtTerm })}
      </Text>
    </Row>
  );
}
