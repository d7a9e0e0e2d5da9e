import { registerRootComponent } from 'expo';
import { AppRegistry, LogBox } from 'react-native';
import { App } from './App';
import { openGallery } from './browser';
import { start } from './start';

// A stack and its first screen may share a name: the nearest navigator answers first.
LogBox.ignoreLogs(['Found screens with the same name nested']);

if (!openGallery()) {
  const started = start();
  const Root = () => <App {...started} />;
  registerRootComponent(Root);
  // The phones' projects ask for this name.
  AppRegistry.registerComponent('Pelmavoria', () => Root);
}
