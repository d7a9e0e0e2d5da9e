import { Login } from '@/features/sign-in/screens/Login';
import { handedOver } from './features';
import { Screens, type ScreenTable } from './Screens';

// The first thing a member sees does not wait for its code.
const SCREENS: ScreenTable = Object.assign({ Login }, ...handedOver('signedOutPages'));

/** The signed-out app. */
export const AuthStack = () => <Screens first="Login" table={SCREENS} urgent="Entrar" />;
