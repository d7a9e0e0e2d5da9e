import { registerRootComponent } from 'expo';
import { App } from './App';
import { openGallery } from './openGallery';
import { start } from './start';

if (!openGallery()) {
  const started = start();
  registerRootComponent(() => <App {...started} />);
}
