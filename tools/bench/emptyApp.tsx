// One text on the app's own stack: what a start costs before the app does anything.
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { configureStore } from '@reduxjs/toolkit';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { AppRegistry, Text } from 'react-native';
import { Provider } from 'react-redux';

const store = configureStore({ reducer: () => null });
const queryClient = new QueryClient();
const Tabs = createBottomTabNavigator();
const Home = () => <Text role="button">+100</Text>;

const EmptyApp = () => (
  <Provider store={store}>
    <QueryClientProvider client={queryClient}>
      <NavigationContainer>
        <Tabs.Navigator>
          <Tabs.Screen name="Home" component={Home} />
        </Tabs.Navigator>
      </NavigationContainer>
    </QueryClientProvider>
  </Provider>
);

/** Stands in the place of the app's own. */
export const renderApp = () => AppRegistry.registerComponent('QuorvelSportsbookNative', () => EmptyApp);
