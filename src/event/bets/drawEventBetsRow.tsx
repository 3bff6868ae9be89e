import { EnvironmentCountry } from '#/config/environment/hostTypes';
import { isNative } from '#/config/platform/platformChecks';
import { getSportsbookCountry } from '#/config/session/sessionSelectors';
import { useSmallOrNativeDisplayOnly } from '#/design-system/sportsbook/display/displaySize';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Heading } from '#/design-system/sportsbook/text/Heading';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { BetLegRow } from '#/my-bets/model/rows/rowTypes';
import { MyBetsTab } from '#/my-bets/model/myBetsVocabulary';
import { SelectedTabProvider } from '#/my-bets/rows/myBetsContexts';
import { myBetsRowRender } from '#/my-bets/rows/myBetsRowRender';
import { useStateSelector } from '#/store/useStateSelector';
import type { EventBetsRow } from './eventBetsRows';

const infoTextSpacing = isNative
  ? ({ paddingX: 'large' } as const)
  : ({ paddingX: 'base', paddingTop: 'smallest' } as const);

/** Where bets are that the list doesn't hold. */
function EventBetsInfo() {
  const isCanada = useStateSelector(getSportsbookCountry) === EnvironmentCountry.CANADA;
  const districtTerm = isCanada ? 'province' : QVLocalisedString('app.districtTerm');
  const isSmall = useSmallOrNativeDisplayOnly();
  return (
    <Row
      {...(isSmall ? { margin: 'siblingSpace' } : { marginBottom: 'base', shadow: { orientation: 'center', blur: 4 } })}
      paddingLeft="small"
      paddingY="small"
      borderWidth={1}
      borderColor="information"
      borderRadius="default"
      backgroundColor="informationBackgroundLight"
    >
      <Icon name="information" size={17} fill="information" />
      <Text shrink fontSize="smallcopy" {...infoTextSpacing}>
        <Text fontSize="smallcopy" fontVariation="bold">
          {QVLocalisedString('eventBets.infoBox.prefix')}
        </Text>
        {QVLocalisedString('eventBets.infoBox.suffix', { districtTerm })}
      </Text>
    </Row>
  );
}

export function drawEventBetsRow(row: EventBetsRow | BetLegRow) {
  switch (row.kind) {
    case 'EventBetsHeader':
      return (
        <Box paddingX="screenEdge" paddingTop="small" paddingBottom="siblingSpace">
          <Heading fontSize="smallheading">{row.key}</Heading>
        </Box>
      );
    case 'EventBetsInfo':
      return <EventBetsInfo />;
    case 'BetDetailsRow':
      // What is over can't be cashed out.
      return row.isSettled ? (
        <SelectedTabProvider value={MyBetsTab.SETTLED}>{myBetsRowRender(row)}</SelectedTabProvider>
      ) : (
        myBetsRowRender(row)
      );
    default:
      return myBetsRowRender(row);
  }
}
