// The least that an app on this stack can be: a store, a stack and one screen.
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

const store = configureStore({ reducer: (state = {}) => state });
const Stack = createNativeStackNavigator();
const Landing = () => <Text>Criar nova conta</Text>;

registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen component={Landing} name="Landing" />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
));
