// One text on the app's own stack: what a start costs before the app does anything. Every library of the stack is there,
// set up as it asks for it, and does no more.
import { ApolloClient, HttpLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { FlashList } from '@shopify/flash-list';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import axios from 'axios';
import { Decimal } from 'decimal.js';
import { AppRegistry, Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Svg } from 'react-native-svg';
import { Provider } from 'react-redux';
import { Subject } from 'rxjs';

/** For screens that this app doesn't have: without a use of any kind, the build would leave them out. */
Object.assign(globalThis, {
  unused: [AsyncStorage, Animated, axios, createNativeStackNavigator, Decimal, FlashList, Subject, Svg],
});

const store = configureStore({ reducer: () => null });
const queryClient = new QueryClient();
const graphqlClient = new ApolloClient({ link: new HttpLink(), cache: new InMemoryCache() });
const Tabs = createBottomTabNavigator();
const Home = () => <Text role="button">+100</Text>;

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
