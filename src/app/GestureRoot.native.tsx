// Its index would run all gestures before the first screen.
export { default as GestureRoot } from 'react-native-gesture-handler/src/components/GestureHandlerRootView';
