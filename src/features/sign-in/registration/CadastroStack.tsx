/*
 * Wires the steps of a registration into one navigator. CadastroDraft stands outside the
 * navigator, so the steps share a single draft that outlives each screen: what one step puts
 * there, a later one reads, and it is still there on the way back. The draft starts out empty.
 */
import { createStack } from '@/core/navigation';
import { CadastroVisitante } from './CadastroVisitante';
import { Carteirinhas } from './Carteirinhas';
import { ConfirmarDados } from './ConfirmarDados';
import { CPF } from './CPF';
import { CadastroDraft } from './draft';
import { EmailSenha } from './EmailSenha';
import { QRCode } from './QRCode';
import type { CadastroRoutes } from './routes';
import { SelecionarSingular } from './SelecionarSingular';

/**
 * Created once for the module: made inside the component, it would be a new component type on each
 * render and remount the steps.
 */
const Stack = createStack<CadastroRoutes>();

/** A person with a card, or a visitor, gets access to the app. */
export const CadastroStack = () => (
  <CadastroDraft empty={{}}>
    <Stack.Navigator>
      <Stack.Screen component={CPF} name="CPF" />
      <Stack.Screen component={Carteirinhas} name="Carteirinhas" />
      <Stack.Screen component={ConfirmarDados} name="ConfirmarDados" />
      <Stack.Screen component={CadastroVisitante} name="CadastroVisitante" />
      <Stack.Screen component={SelecionarSingular} name="SelecionarSingular" />
      <Stack.Screen component={EmailSenha} name="EmailSenha" />
      <Stack.Screen component={QRCode} name="QRCode" />
    </Stack.Navigator>
  </CadastroDraft>
);
