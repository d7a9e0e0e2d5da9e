/** Browsers need no root for gestures, and start without their library. */
export { View as GestureRoot } from 'react-native';
