import {
  convertFuncionalidadePage,
  convertFuncionalidadePermissao,
  convertNomeTelas,
} from './pages';

it.each([
  ['PERFIL_SAUDE', 'PerfilSaude', 'PerfilSaude'],
  ['CampanhaPage', 'Campanhas', 'Campanhas'],
  ['CampanhaPageDetalhe', 'Campanhas', 'DetalhesCampanha'],
  ['BoletosPagosPage', 'Boletos', 'BoletosPagos'],
  ['ChatMonitoramento', 'ChatMonitoramento', 'ChatMonitoramentoMenu'],
  ['NotificacoesPage', undefined, 'Notificacoes'],
  // Not in the table: taken for routes.
  ['GuiaMedico', 'GuiaMedico', 'GuiaMedico'],
  ['noticiaspage', 'noticiaspage', 'noticiaspage'],
  ['constructor', 'constructor', 'constructor'],
])('leads the name %s to %s, %s', (name, stack, page) => {
  expect(convertNomeTelas(name)).toEqual({ stack, page });
});

it('knows page and right of a notification by its code', () => {
  const codes = ['BOLETO', 'BOLETO_INADIMPLENCIA', 'NOTIFICACAO', '', 'toString'];
  expect(codes.map(convertFuncionalidadePage)).toEqual([
    'BoletosPage',
    undefined,
    'NotificacaoPage',
    undefined,
    undefined,
  ]);
  expect(codes.map(convertFuncionalidadePermissao)).toEqual([
    'ben_segunda_via_boleto',
    'ben_boleto_eletronico_notifica_inadimplencia',
    undefined,
    undefined,
    undefined,
  ]);
});
