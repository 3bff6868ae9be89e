import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { ScoreProps } from '#/live/model/scoreRecord';
import { createGetCurrentBases } from '#/live/model/situationSelectors';
import { useOwnSelector } from '#/store/useOwnSelector';

interface BaseMarkerProps {
  isLoaded: boolean;
  isSecondBase?: boolean;
}

const SIZE = 7;
const onItsCorner = { transform: [{ rotate: '45deg' }] };

/** A base as it lies on the field: on its corner, the second one further out. */
function BaseMarker({ isLoaded, isSecondBase = false }: BaseMarkerProps) {
  return (
    <Box
      width={SIZE}
      height={SIZE}
      marginX={1}
      marginBottom={isSecondBase ? SIZE : 0}
      marginTop={isSecondBase ? 0 : SIZE - 1}
      borderRadius={1}
      backgroundColor={isLoaded ? 'radioChecked' : 'switchOff'}
      style={onItsCorner}
    />
  );
}

/** The bases of a baseball game in placed bets, over box score and quick bets; those with a runner on them are filled. */
export function BaseballBases(props: ScoreProps) {
  const bases = useOwnSelector(createGetCurrentBases, props);
  if (!bases) return null;
  return (
    <Row alignChildren="center" marginLeft="smaller">
      <BaseMarker isLoaded={bases.third.loaded} />
      <BaseMarker isLoaded={bases.second.loaded} isSecondBase />
      <BaseMarker isLoaded={bases.first.loaded} />
    </Row>
  );
}
