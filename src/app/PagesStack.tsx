import { AuthLoading } from './AuthLoading';
import { handedOver } from './features';
import { ConfirmacaoIdentidade } from './gates';
import { Screens, type ScreenTable } from './Screens';

const PAGES: ScreenTable = Object.assign({ ConfirmacaoIdentidade }, ...handedOver('pages'));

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
