import '#/shell/testAndroidShell';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Text, TextInput } from 'react-native';
import { expect, test } from 'vitest';
import { RouteNames } from '#/config/routes/routeNames';
import { renderInApp } from '#/testing/renderInApp';
import { screenLayout } from './screenLayout';

test('the way back to a field that was written in brings up no keyboard', async () => {
  const Stack = createNativeStackNavigator();
  const container = createNavigationContainerRef<Record<string, object>>();
  const { screen } = await renderInApp(
    <NavigationContainer ref={container}>
      <Stack.Navigator screenLayout={screenLayout} screenOptions={{ animation: 'none', headerShown: false }}>
        <Stack.Screen name={RouteNames.BETSLIP}>
          {() => (
            <>
              <Text role="heading">Betslip</Text>
              <TextInput aria-label="Wager" />
            </>
          )}
        </Stack.Screen>
        <Stack.Screen name={RouteNames.EVENT}>{() => <Text role="heading">Teasers</Text>}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await screen.getByLabelText('Wager').click();
  container.navigate(RouteNames.EVENT, {});
  await expect.element(screen.getByRole('heading', { name: 'Teasers' })).toHaveFocus();
  container.goBack();
  await expect.element(screen.getByRole('heading', { name: 'Betslip' })).toHaveFocus();
});
