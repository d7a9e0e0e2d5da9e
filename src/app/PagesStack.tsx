import { signIn } from '@/features/sign-in/feature';
import { AuthLoading } from './AuthLoading';
import { handedOver } from './features';
import { ConfirmacaoIdentidade } from './gates';
import { Screens, type ScreenTable } from './Screens';

// Pages load ahead in this order. The one that tells of a lost signal can't be had once it is lost.
const PAGES: ScreenTable = Object.assign(
  { Suporte: signIn.pages.Suporte, ConfirmacaoIdentidade },
  ...handedOver('pages'),
);

/** The signed-in app. */
export function PagesStack() {
  return (
    <>
      {/* At a counter the card has to be there at the press. */}
      <Screens first="Home" table={PAGES} urgent="CartaoVirtual" />
      <AuthLoading />
    </>
  );
}
