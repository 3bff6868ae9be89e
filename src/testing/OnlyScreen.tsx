import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';

const Stack = createNativeStackNavigator();

interface OnlyScreenProps {
  name?: string;
  params?: object;
  children: ReactNode;
}

/** For tests: the screen around a component that asks for its place or its params. */
export const OnlyScreen = ({ name = 'screen', params, children }: OnlyScreenProps) => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={name} initialParams={params}>
        {() => children}
      </Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
);
