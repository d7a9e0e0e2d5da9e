import { createStack } from '@/core/navigation';
import { Carteirinhas } from '@/features/sign-in/registration';
import type { MulticontratoRoutes } from '../routes';
import { CadastrarContrato } from './adding/CadastrarContrato';
import { ConfirmarDadosContrato } from './adding/ConfirmarDadosContrato';
import { InformarOutroCPF } from './adding/InformarOutroCPF';
import { SelecionarSingularContrato } from './adding/SelecionarSingularContrato';
import { ContratosCadastrados } from './ContratosCadastrados';

const Stack = createStack<MulticontratoRoutes>();

const CarteirinhasContrato = () => <Carteirinhas title="Cadastrar contrato" />;

/** The contracts of the login, and the steps that add one. */
export const MulticontratoStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={ContratosCadastrados} name="ContratosCadastrados" />
    <Stack.Screen component={CadastrarContrato} name="CadastrarContrato" />
    <Stack.Screen component={InformarOutroCPF} name="InformarOutroCPF" />
    <Stack.Screen component={SelecionarSingularContrato} name="SelecionarSingular" />
    <Stack.Screen component={CarteirinhasContrato} name="Carteirinhas" />
    <Stack.Screen component={ConfirmarDadosContrato} name="ConfirmarDados" />
  </Stack.Navigator>
);
