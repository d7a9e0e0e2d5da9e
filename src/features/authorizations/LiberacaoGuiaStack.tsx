import { createStack } from '@/core/navigation';
import { PendenteEnvioFoto } from './answers/PendenteEnvioFoto';
import { PendenteEnvioInfoResponder } from './answers/PendenteEnvioInfoResponder';
import { PendenteEnvioInformacao } from './answers/PendenteEnvioInformacao';
import { DetalheSolicitacao } from './detail/DetalheSolicitacao';
import { EnviarMensagem } from './messages/EnviarMensagem';
import { LiberacaoGuiaLista } from './releases/LiberacaoGuiaLista';
import { PrazosLiberacao } from './releases/PrazosLiberacao';
import type { LiberacaoGuiaRoutes } from './routes';
import { FormSelecionarCidade } from './wizard/city/FormSelecionarCidade';
import { FormConfirmacao } from './wizard/confirmation/FormConfirmacao';
import { FormAnexos } from './wizard/documents/FormAnexos';
import { SolicitacaoDraft } from './wizard/draft';
import { FormAnexosGuias } from './wizard/photos/FormAnexosGuias';
import { FormLocalRealizacao } from './wizard/place/FormLocalRealizacao';
import { FormProcedimentos } from './wizard/procedures/FormProcedimentos';
import { FormDadosProfissional } from './wizard/professional/FormDadosProfissional';

const Stack = createStack<LiberacaoGuiaRoutes>();

/** All steps of a new request share the draft that stands around them. */
export const LiberacaoGuiaStack = () => (
  <SolicitacaoDraft empty={{}}>
    <LiberacaoGuiaScreens />
  </SolicitacaoDraft>
);

export const LiberacaoGuiaScreens = () => (
  <Stack.Navigator>
    <Stack.Screen component={LiberacaoGuiaLista} name="LiberacaoGuiaLista" />
    <Stack.Screen component={PrazosLiberacao} name="PrazosLiberacao" />
    <Stack.Screen component={FormSelecionarCidade} name="NovaLiberacaoSelecionarCidade" />
    <Stack.Screen component={FormDadosProfissional} name="FormDadosProfissional" />
    <Stack.Screen component={FormLocalRealizacao} name="FormLocalRealizacao" />
    <Stack.Screen component={FormProcedimentos} name="FormProcedimentos" />
    <Stack.Screen component={FormAnexosGuias} name="FormAnexosGuias" />
    <Stack.Screen component={FormAnexos} name="FormAnexos" />
    <Stack.Screen component={FormConfirmacao} name="FormConfirmacao" />
    <Stack.Screen component={DetalheSolicitacao} name="DetalheSolicitacao" />
    <Stack.Screen component={EnviarMensagem} name="EnviarMensagemSolicitacao" />
    <Stack.Screen component={PendenteEnvioFoto} name="SolicitacaoPendenteEnvioFoto" />
    <Stack.Screen component={PendenteEnvioInformacao} name="SolicitacaoPendenteEnvioInfo" />
    <Stack.Screen
      component={PendenteEnvioInfoResponder}
      name="SolicitacaoPendenteEnvioInfoResponder"
    />
  </Stack.Navigator>
);
