import { createStack, type Routes } from '@/core/navigation';
import { AuthLoading } from './AuthLoading';
import { lazyScreen } from './lazyScreen';
import { Page } from './Page';

export type PagesRoutes = Pick<Routes, 'Suporte'> & {
  Home: undefined;
};

const Stack = createStack<PagesRoutes>();

const Home = lazyScreen(() => import('@/features/home/screens/Home'), 'Home');
const Suporte = lazyScreen(() => import('@/features/sign-in/screens/Suporte'), 'Suporte');

/** The signed-in app: every feature under its route name. */
export function PagesStack() {
  return (
    <>
      <Stack.Navigator initialRouteName="Home" screenLayout={Page}>
        <Stack.Screen component={Home} name="Home" />
        <Stack.Screen component={Suporte} name="Suporte" />
      </Stack.Navigator>
      <AuthLoading />
    </>
  );
}
