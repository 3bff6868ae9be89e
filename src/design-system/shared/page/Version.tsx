/*
 * Takes both numbers from the injected configuration and trims the build number, so that " 4711 "
 * does not leave gaps inside the brackets.
 */
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Column } from '../../sportsbook/layout/Column';
import { Text } from '../../sportsbook/text/Text';

/** "v3.12.0 (4711)" */
export function Version() {
  const { appVersion, buildVersion } = useDependencies().config.version;
  return (
    <Column width="100%" alignChildren="start">
      <Text marginBottom={10}>{`v${appVersion} (${buildVersion.trim()})`}</Text>
    </Column>
  );
}
