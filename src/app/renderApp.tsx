import '#/config/copy/QVLocalisedString';
import { AppRegistry, Text, View } from 'react-native';

const ROOT_COMPONENT_NAME = 'QuorvelSportsbookNative';

function App() {
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      <Text>Sportsbook</Text>
    </View>
  );
}

export function renderApp() {
  AppRegistry.registerComponent(ROOT_COMPONENT_NAME, () => App);
}
