import { createStack } from '@/core/navigation';
import { SolicitarAlteracao } from './change/SolicitarAlteracao';
import { DetalheCadastro } from './details/DetalheCadastro';
import { DetalheSolicitacao } from './details/DetalheSolicitacao';
import { AnexarDocumentos } from './documents/AnexarDocumentos';
import { AnexarDocumentosIntegracao } from './documents/AnexarDocumentosIntegracao';
import { CorrigirCadastro } from './documents/CorrigirCadastro';
import { ReenviarAnexoIntegracao } from './documents/ReenviarAnexoIntegracao';
import { AlteracaoCadastral } from './list/AlteracaoCadastral';
import type { AlteracaoCadastralRoutes } from './routes';

const Stack = createStack<AlteracaoCadastralRoutes>();

export const AlteracaoCadastralStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={AlteracaoCadastral} name="AlteracaoCadastral" />
    <Stack.Screen component={DetalheSolicitacao} name="DetalheSolicitacao" />
    <Stack.Screen component={DetalheCadastro} name="DetalheCadastro" />
    <Stack.Screen component={SolicitarAlteracao} name="SolicitarAlteracao" />
    <Stack.Screen component={AnexarDocumentos} name="AnexarDocumentos" />
    <Stack.Screen component={CorrigirCadastro} name="CorrigirCadastro" />
    <Stack.Screen component={AnexarDocumentosIntegracao} name="AnexarDocumentosIntegracao" />
    <Stack.Screen component={ReenviarAnexoIntegracao} name="ReenviarAnexoIntegracao" />
  </Stack.Navigator>
);
