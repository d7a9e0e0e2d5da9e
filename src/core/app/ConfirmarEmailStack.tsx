import { createStack } from '@/core/navigation';
import { lazyScreen } from './lazyScreen';
import { Page } from './Page';

const Stack = createStack<{ ConfirmarEmailToken: undefined; AlterarEmail: undefined }>();

const ConfirmarEmailToken = lazyScreen(
  () => import('@/features/sign-in/screens/ConfirmarEmailToken'),
  'ConfirmarEmailToken',
);
const AlterarEmail = lazyScreen(
  () => import('@/features/profile/screens/AlterarEmail'),
  'AlterarEmail',
);

/** Stands in front of the app until a new account has been confirmed by e-mail. */
export const ConfirmarEmailStack = () => (
  <Stack.Navigator screenLayout={Page}>
    <Stack.Screen component={ConfirmarEmailToken} name="ConfirmarEmailToken" />
    <Stack.Screen component={AlterarEmail} name="AlterarEmail" />
  </Stack.Navigator>
);
