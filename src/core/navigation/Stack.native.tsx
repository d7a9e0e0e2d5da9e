import { createNativeStackNavigator } from '@react-navigation/native-stack';

/** The phone's own stack, with its transitions and its gesture back. */
export const { Navigator: Stack } = createNativeStackNavigator();
