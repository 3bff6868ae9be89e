// One text on the app's own stack, set up as its libraries ask for it: what a start costs before the app does anything.
import { ApolloClient, HttpLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { configureStore } from '@reduxjs/toolkit';
import { FlashList } from '@shopify/flash-list';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { AppRegistry, Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

const store = configureStore({ reducer: () => null });
const queryClient = new QueryClient();
const graphqlClient = new ApolloClient({ link: new HttpLink(), cache: new InMemoryCache() });
const Tabs = createBottomTabNavigator();
const Home = () => <FlashList data={['+100']} renderItem={({ item }) => <Text role="button">{item}</Text>} />;

const EmptyApp = () => (
  <GestureHandlerRootView style={{ flex: 1 }}>
    <SafeAreaProvider>
      <Provider store={store}>
        <QueryClientProvider client={queryClient}>
          <ApolloProvider client={graphqlClient}>
            <NavigationContainer>
              <Tabs.Navigator>
                <Tabs.Screen name="Home" component={Home} />
              </Tabs.Navigator>
            </NavigationContainer>
          </ApolloProvider>
        </QueryClientProvider>
      </Provider>
    </SafeAreaProvider>
  </GestureHandlerRootView>
);

/** Stands in the place of the app's own. */
export const renderApp = () => AppRegistry.registerComponent('QuorvelSportsbookNative', () => EmptyApp);
