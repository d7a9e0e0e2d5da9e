import { useEffect } from 'react';
import { card } from '@/features/card/feature';
import { appEvents } from '@/platform/appEvents';
import { AuthLoading } from './AuthLoading';
import { handedOver } from './features';
import { ConfirmacaoIdentidade } from './gates';
import { Screens, type ScreenTable } from './Screens';

const PAGES: ScreenTable = Object.assign({ ConfirmacaoIdentidade }, ...handedOver('pages'));

/** The signed-in app. */
export function PagesStack() {
  // At a counter the card has to be there at the press.
  useEffect(() => appEvents.whenIdle(card.pages.CartaoVirtual.preload), []);

  return (
    <>
      <Screens first="Home" table={PAGES} />
      <AuthLoading />
    </>
  );
}
