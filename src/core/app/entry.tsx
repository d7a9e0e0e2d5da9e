import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { openGallery } from './openGallery';

if (!openGallery()) registerRootComponent(() => <Text>Corvia</Text>);
