/*
 * Holds the services menu as plain data: groups in the order they are shown, each with its
 * services, the codes they need and the routes they open. `filterMenu` takes out what the member
 * may not use or the app can't open, and then the groups left with nothing. `HomeMenu` shows the
 * first groups of the result, while `useServicos` renames and hides items for the grid and
 * `searchMenu` narrows them by label and tags. These steps build new lists and leave `MENU` as it
 * is, so moving an entry here moves it in all of them.
 */
import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import type { ServicoExterno } from '@/core/member';
import type { Routes, ScreenOf } from '@/core/navigation';
import { isLocationOn } from '@/features/devices';
import { menuIcons as icons } from '@/ui/icons/menuIcons';

/**
 * One service of the menu. It has no id, and neither its route nor its label can stand in for one:
 * four items open 'Perfil', and 'Reembolso' and 'Clube Corvia' each appear twice with different
 * routes. Of the four, three name a `pageScreen`, and the one without it opens the first screen.
 * Code that has to tell items apart needs more than one of these fields.
 */
export interface SubMenuItem {
  /**
   * The usual name, both shown and searched. `useServicos` may replace it with the cooperative's
   * own, looked up by route, so such a name would reach all items that share the route. With tags,
   * only the label's words of more than two letters join the searched text: 'Avalie o app' is
   * searched as 'avaliar Avalie app'. Without tags the whole label counts, so 'ir' alone finds
   * 'Demonstrativo Financeiro IR'.
   */
  label: string;
  /** The route it opens. */
  page: keyof Routes;
  /** The screen inside that route, when it isn't the first. */
  pageScreen?: ScreenOf<keyof Routes>;
  /**
   * A component, not a drawn element, so that whoever draws it sets size and colour. It may be
   * missing, as for 'Perfil de saúde'; `Item` then falls back to the icon for external systems.
   */
  image?: ComponentType<SvgProps>;
  /** Every one of these feature codes must be granted. */
  permissions: string[];
  /** More words by which the search finds it. */
  tags?: string[];
  /** Asked before it opens; tells the member itself what is missing. */
  mayOpen?: () => Promise<boolean>;
  /** Names the rule by which the services grid shows or hides it. */
  name?: 'PERMISSAO_ACESSO_INFOS' | 'CONFIG_BENEFICIARIO' | 'CONFIG_NOTIFICACOES';
}

/**
 * A titled set of services. Its `name` links several places: it is the key of the home's tile,
 * external services choose their group by it, and `filterMenu` looks for 'SERVICOS_EXTERNOS' to
 * place those that name no known group. If that one were renamed here alone, such services would
 * show up nowhere. Its own list of items is empty, so it appears only for members whose
 * cooperative added something to it.
 */
export interface MenuGroup {
  /** Unique; an external service names its group by it. */
  name: string;
  /**
   * Shown as the title, and searched before the items: a match here keeps the group whole.
   * 'medico' matches 'Médicos e Unidades' and so keeps 'Unidades de Atendimento' too, which has no
   * such word itself. A common word in a title therefore widens the results of many searches. On
   * the home the label also has a part in the one text size that the tiles share.
   */
  label: string;
  /**
   * Without one, as in the last two groups, the home takes the picture of the first service left
   * after filtering. That makes the order of the items matter for such a group.
   */
  image?: ComponentType<SvgProps>;
  /**
   * Complete in `MENU`, but only the permitted items in what `filterMenu` returns: a member
   * without any grants has two of the three in CONFIGURACOES. `readonly` on `MENU` covers only the
   * outer list, so sorting or pushing here in place would change the menu for the whole app;
   * `filter` and `map` make new lists.
   */
  submenu: SubMenuItem[];
  /** What the member's cooperative added: shown after the items. */
  externos?: ServicoExterno[];
}

/**
 * Builds an item and ties `pageScreen` to its route: `Page` is inferred from the second argument,
 * so 'ConfiguracoesTermos' is accepted only as a screen of 'Perfil'. An item written by hand as a
 * `SubMenuItem` could name a screen of any route. The single code becomes a list of one, and no
 * code an empty list, which asks for no grant. Since the arguments go by position, 'Termos' passes
 * undefined for the code to reach its picture.
 */
const entry = <Page extends keyof Routes>(
  label: string,
  page: Page,
  permission?: string,
  image?: SubMenuItem['image'],
  more?: Pick<SubMenuItem, 'tags' | 'name' | 'mayOpen'> & { pageScreen?: ScreenOf<Page> },
): SubMenuItem => ({ label, page, permissions: permission ? [permission] : [], image, ...more });

/** Every feature of the app, in the order in which members see them. */
export const MENU: readonly MenuGroup[] = [
  {
    name: 'EXAMES_PROCEDIMENTOS',
    label: 'Guias e Exames',
    image: icons.examesProcedimentos,
    submenu: [
      entry('Liberação de Guias', 'LiberacaoGuia', F.PAGE_SOLICITACOES, icons.liberacaoGuias, {
        tags: ['liberar', 'autorização', 'exame'],
      }),
      entry('Autorizações', 'Autorizacao', F.PAGE_AUTORIZACOES, icons.autorizacoes, {
        tags: ['guia', 'liberar', 'autorização'],
      }),
      entry(
        'Consultar Exames, Procedimentos e Laudos',
        'ResultadoExames',
        F.PAGE_RESULTADOS_EXAMES,
        icons.resultadosExames,
      ),
      entry('Resultado de exames e atendimentos', 'Res', F.FUNC_RES_INTERALL, icons.clipboardTick),
      entry('Resultado de Exames (RES)', 'ResAcesso', F.PAGE_RES, icons.resultadosExamesRES),
      entry('Rava Zover', 'GuiaFacil', F.PAGE_GUIA_FACIL, icons.guiaFacil, {
        tags: ['telefone', 'ajuda'],
      }),
    ],
  },
  {
    name: 'CARTAO_CORVIA',
    label: 'Cartão Corvia',
    image: icons.cartaoCorvia,
    submenu: [
      entry('Cartão Virtual', 'CartaoVirtual', F.PAGE_CARTAO_VIRTUAL, icons.cartaoVirtual, {
        tags: ['carteirinha', 'cartões'],
      }),
      entry(
        'Desbloquear Cartão',
        'DesbloqueioCartao',
        F.PAGE_DESBLOQUEIO_CARTAO,
        icons.desbloqueioCartao,
      ),
      entry(
        'Segunda via de cartão',
        'SegundaViaCartao',
        F.PAGE_SEGUNDA_VIA_CARTAO,
        icons.segundaViaCartao,
      ),
    ],
  },
  {
    name: 'PERFIL',
    label: 'Meu plano',
    image: icons.minhaCorvia,
    submenu: [
      entry(
        'Extrato Utilização',
        'ExtratoUtilizacao',
        F.PAGE_EXTRATO_UTILIZACAO,
        icons.extratoUtilizacao,
      ),
      entry(
        'Cadastro',
        'AlteracaoCadastral',
        F.PAGE_ATUALIZACAO_CADASTRAL,
        icons.alteracaoCadastral,
        { tags: ['atualizar', 'cadastro'] },
      ),
      entry(
        'Consultar Carência',
        'ConsultarCarencia',
        F.PAGE_CONSULTAR_CARENCIA,
        icons.consultarCarencia,
      ),
      entry('Protocolos', 'Protocolos', F.PAGE_CONSULTA_PROTOCOLOS, icons.protocolos, {
        tags: ['ouvidoria'],
      }),
      entry('Produtos', 'Produtos', F.PAGE_DADOS_PRODUTO, icons.produtos),
      entry('Manifestações', 'Manifestacoes', F.PAGE_CONSULTA_MANIFESTACOES, icons.manifestacoes, {
        tags: ['manifestação'],
      }),
      entry('Termos de consentimento', 'TermosLGPD', F.PAGE_TERMOS_LGPD, icons.termosLGPD, {
        tags: ['segurança'],
      }),
      entry('Perfil de saúde', 'PerfilSaude', F.PAGE_PERFIL_SAUDE),
      entry(
        'Notificações de uso do plano',
        'NotificacaoUsoPlano',
        F.PAGE_NOTIFICACOES_PLANO,
        icons.notificacaoUsoPlano,
      ),
      entry('Notificações', 'Notificacoes', F.PAGE_NOTIFICACOES, icons.notificacoes, {
        tags: ['notificação'],
      }),
      entry('Indique a Corvia', 'IndiqueCorvia', F.PAGE_INDIQUE, icons.indiqueCorvia, {
        tags: ['indicar'],
      }),
    ],
  },
  {
    name: 'FINANCEIRO',
    label: 'Financeiro',
    image: icons.financeiro,
    submenu: [
      entry('Boletos', 'Boletos', F.PAGE_BOLETOS, icons.boletos, {
        tags: ['pagar', 'fatura', 'pagamento'],
      }),
      entry(
        'Extrato de Coparticipação',
        'ExtratoCoparticipacao',
        F.PAGE_EXTRATO_COPARTICIPACAO,
        icons.extratoCoparticipacao,
      ),
      entry('Reembolso', 'Reembolso', F.PAGE_REEMBOLSO, icons.reembolso),
      entry('Reembolso', 'ReembolsoTRUV', F.PAGE_REEMBOLSO_TRUV, icons.reembolso),
      entry('Simular Custos', 'SimularCustos', F.PAGE_SIMULAR_CUSTOS, icons.simularCoparticipacao),
      entry(
        'Simular Coparticipação',
        'SimularCoparticipacao',
        F.PAGE_SIMULAR_COPARTICIPACAO,
        icons.simularCoparticipacao,
        { tags: ['simulação'] },
      ),
      entry(
        'Demonstrativo Financeiro IR',
        'DemonstrativoIR',
        F.PAGE_DEMONSTRATIVO_FINANCEIRO,
        icons.demonstrativoIR,
      ),
      entry(
        'Declaração de Quitação',
        'DeclaracaoQuitacao',
        F.PAGE_DECLARACAO_QUITACAO,
        icons.declaracaoQuitacao,
      ),
      entry('Carta de Reajuste', 'CartaReajuste', F.PAGE_CARTA_REAJUSTE, icons.cartaReajuste),
      entry(
        'Débito Automático',
        'DebitoAutomatico',
        F.PAGE_DEBITO_AUTOMATICO,
        icons.debitoAutomatico,
      ),
      entry('Conta Online', 'ContaOnline', F.PAGE_BOLETO_ELETRONICO, icons.contaOnline),
    ],
  },
  {
    name: 'REDE',
    label: 'Médicos e Unidades',
    image: icons.medicosUnidades,
    submenu: [
      entry('Guia Médico', 'GuiaMedico', F.PAGE_GUIA_MEDICO, icons.guiaMedico, {
        tags: ['telefone', 'ajuda'],
      }),
      entry(
        'Unidades de Atendimento',
        'UnidadeAtendimento',
        F.PAGE_UNIDADE_ATENDIMENTO,
        icons.unidadeAtendimento,
      ),
      entry(
        'Corvia Laboratórios',
        'UnidadeLaboratorio',
        F.PAGE_UNIDADE_LABORATORIO,
        icons.unidadeLaboratorio,
        { tags: ['exame'] },
      ),
    ],
  },
  {
    name: 'MARQUE_CONSULTAS',
    label: 'Atendimento',
    image: icons.marqueConsultas,
    submenu: [
      entry('Agenda Médica', 'AgendaMedica', F.PAGE_AGENDA_MEDICA, icons.agendaMedica, {
        tags: ['agendar', 'médico', 'meus agendamentos', 'reagendar', 'marcar', 'consultas'],
      }),
      entry('Agenda Online', 'AgendaOnline', F.PAGE_AGENDA_ONLINE, icons.agendaOnline, {
        tags: ['agenda', 'médico', 'sga'],
      }),
      entry('Psicologia Viva', 'PsicologiaViva', F.PAGE_PSICOLOGIA_VIVA, icons.psicologiaViva, {
        tags: ['terapia', 'psicologo'],
      }),
      entry(
        'Consulta Online de urgência',
        'TelessaudeConexa',
        F.FUNC_TELEMEDICINA_HOME,
        icons.telessaude,
      ),
      entry(
        'Positivação facial',
        'PositivacaoFacial',
        F.PAGE_POSITIVACAO_FACIAL,
        icons.positivacaoFacial,
        { tags: ['reconhecimento', 'facial'] },
      ),
      entry(
        'Atendimento em outra cidade',
        'AtendimentoOutraCidade',
        F.PAGE_ATENDIMENTO_OUTRA_CIDADE,
        icons.atendimentoOutraCidade,
      ),
    ],
  },
  {
    name: 'CONTATO',
    label: 'Contato com a Corvia',
    image: icons.contato,
    submenu: [
      entry('Entre em contato', 'EntreEmContato', F.PAGE_CONTATO, icons.entreEmContato, {
        tags: ['telefone', 'reclamação'],
      }),
      entry(
        'Telefones de Contato',
        'TelefonesContato',
        F.PAGE_TELEFONES_CONTATO,
        icons.telefonesContato,
      ),
    ],
  },
  {
    name: 'AJUDA',
    label: 'Precisa de ajuda?',
    image: icons.ajuda,
    submenu: [
      entry('Perguntas frequentes', 'PerguntasFrequentes', F.PAGE_PERGUNTAS_FREQUENTES, icons.faq),
      entry('Suporte do app', 'Suporte', F.PAGE_SUPORTE, icons.suporte),
      entry('Avalie o app', 'AvaliarApp', F.PAGE_FEEDBACK, icons.avaliarApp, { tags: ['avaliar'] }),
    ],
  },
  {
    name: 'INFORMACOES_UTEIS',
    label: 'Informações',
    image: icons.informacoes,
    submenu: [
      entry('Fique por dentro', 'Campanhas', F.PAGE_CAMPANHA_INSTITUCIONAL, icons.campanhas, {
        tags: ['propaganda'],
      }),
      entry('Notícias', 'Noticias', F.PAGE_NOTICIA, icons.noticias),
      entry(
        'Intercâmbio',
        'InformacoesIntercambio',
        F.PAGE_INFORMACOES_INTERCAMBIO,
        icons.informacoesIntercambio,
        { tags: ['outra', 'cidade'] },
      ),
    ],
  },
  {
    name: 'PRODUTOS_BENEFICIOS',
    label: 'Produtos e Benefícios',
    image: icons.produtosBeneficios,
    submenu: [
      entry('Seguros', 'CorretoraDigital', F.PAGE_CORVIA_CORRETORA, icons.seguros),
      entry('SOS Corvia', 'SOSCorvia', F.PAGE_SOS_CORVIA, icons.SOSCorvia),
      entry('Clube Corvia', 'ClubeCorvia', F.PAGE_CLUBE_VANTAGEM, icons.clubeCorvia, {
        tags: ['vantagem', 'vantagens'],
      }),
      entry('Clube Corvia', 'ClubeBeneficios', F.PAGE_CLUBE_BENEFICIOS, icons.clubeCorvia),
    ],
  },
  {
    name: 'SERVICOS_EXTERNOS',
    label: 'Outros',
    image: icons.sistemasExternos,
    submenu: [],
  },
  {
    name: 'PERMISSAO_ACESSO',
    label: 'Permissões de acesso',
    submenu: [
      entry('Permitir acesso às informações', 'PermitirAcesso', undefined, icons.permitirAcesso, {
        name: 'PERMISSAO_ACESSO_INFOS',
      }),
      entry('Permissão de visualização cartão', 'Perfil', undefined, icons.permissaoVisualizacao, {
        name: 'CONFIG_BENEFICIARIO',
      }),
      entry('Termos', 'Perfil', undefined, icons.termos, { pageScreen: 'ConfiguracoesTermos' }),
    ],
  },
  {
    name: 'CONFIGURACOES',
    label: 'Configurações',
    submenu: [
      entry('Configuração de conta', 'Perfil', undefined, icons.configuracoesConta, {
        pageScreen: 'ConfiguracoesConta',
      }),
      entry('Configuração de notificações', 'Perfil', undefined, icons.configuracoesNotificacoes, {
        pageScreen: 'ConfiguracoesNotificacoes',
        name: 'CONFIG_NOTIFICACOES',
      }),
      entry('Dispositivos', 'Dispositivos', F.ZL_PAGE_DISPOSITIVOS_IOT, icons.dispositivos, {
        tags: ['relógio', 'balança', 'pressão', 'glicosímetro', 'bluetooth'],
        mayOpen: isLocationOn,
      }),
    ],
  },
];
