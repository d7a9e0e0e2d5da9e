import type { Member } from './member';
import type { MemberRecord, Usuario } from './record';
import { cooperativeOf } from './seeds/cooperatives';
import { banners, externalServices } from './seeds/publications';
import { cardOf, type Enrolled } from './seeds/register';

export interface Account {
  id: number;
  email: string;
  password: string;
  /** The login that this contract belongs to, when it isn't one of its own. */
  holderId?: number;
  authorities?: string[];
  usuario?: Partial<Usuario>;
  faceEnrolled?: boolean;
}

const ACCESS = {
  configuracao: 'ACESSO_DEPENDENTE',
  valor: false,
  descricao: 'Dependentes podem ver os cartões dos outros dependentes',
};

/** Joins a person of the register and their access to the app into a member. */
export function memberFrom(enrolled: Enrolled, account: Account, now: Date): Member {
  const { id, email, password, holderId = id, authorities = rightsOf(enrolled) } = account;
  const { singular } = cooperativeOf(enrolled.numero);
  const { celular = '11987654321' } = enrolled;
  const record: MemberRecord = {
    visitante: enrolled.visitante ?? false,
    usuario: {
      id,
      nome: enrolled.nome,
      email,
      cpf: enrolled.cpf,
      cartao: enrolled.numero,
      celular,
      situacao: 'ATIVO',
      situacaoCadastroDocumento: 'APROVADO',
      bloqueadoPorTentativasPositivacao: false,
      celularMascara: maskedPhone(celular),
      emailMascara: maskedEmail(email),
      respFinanceiro: false,
      contratoCancelado: false,
      deveExibirModalInadimplencia: false,
      boletosInadimplentes: [],
      ...account.usuario,
    },
    singular,
    // No cooperative has given visitors one.
    cartoes: enrolled.visitante ? [] : [cardOf(enrolled, now)],
    configuracoesBeneficiario: enrolled.visitante ? [] : [ACCESS],
    servicosExternos: externalServices,
    banners,
    lembretesAgendaMedica: [
      { nome: 'NOTIFICACAO', descricao: 'Notificação no aplicativo' },
      { nome: 'EMAIL', descricao: 'E-mail' },
      { nome: 'SMS', descricao: 'SMS' },
    ],
  };
  return {
    id,
    holderId,
    password,
    record,
    authorities,
    expiresIn: 3600,
    faceEnrolled: account.faceEnrolled ?? false,
    state: new Map(),
  };
}

export const maskedPhone = (celular: string) =>
  `(${celular.slice(0, 2)}) *****-${celular.slice(-4)}`;

export const maskedEmail = (email: string) => email.replace(/^(.)[^@]*/, '$1**');

/** The features that every member has. */
export const BASE_AUTHORITIES = [
  'notificacoes',
  'ben_faq',
  'ben_botao_sos',
  'ben_telefone_contato',
  'ben_contato_sac',
  'ben_unidade_atendimento',
  'laboratorio_consultar',
  'ben_chatbot',
  'ben_notificacoes_plano',
  'ben_cartao_virtual',
  'ben_desbloqueio_cartao',
  'ben_segunda_via_cartao',
  'ben_cartao_virtual_download',
  'ben_cartao_virtual_compartilhar',
  'ben_cartao_virtual_solicitar',
  'ben_cartao_adicional',
  'ben_buscar_funcionalidade',
  'ben_buscar_funcionalidade_por_voz',
  'ben_solicitacao_liberacao_foto',
  'ben_solicitacao_liberacao_foto_home_pendencias',
  'ben_solicitacao_liberacao_foto_badge_pendencias',
  'ben_solicitacao_liberacao_foto_botao_prazos',
  'ben_status_solicitacao_autorizacao',
  'ben_historico_autorizacao',
  'ben_cancelar_autorizacao',
  'ben_revalidar_autorizacao',
  'ben_carta_procedimento_negado',
  'ben_pendencia',
  'ben_segunda_via_boleto',
  'ben_boleto_eletronico',
  'ben_boletos_pagos',
  'ben_segunda_via_boleto_email',
  'ben_segunda_via_boleto_ver_boleto',
  'ben_detalhamento_cobranca',
  'ben_boletos_pagos_via_email',
  'ben_debito_automatico',
  'ben_debito_automatico_alteracao_conta',
  'ben_boleto_eletronico_email',
  'ben_boleto_eletronico_cel',
  'ben_boleto_eletronico_push',
  'ben_carta_inadimplencia',
  'ben_carta_reajuste',
  'ben_carta_permanencia',
  'ben_extrato_utilizacao',
  'ben_extrato_utilizacao_baixar_pdf',
  'ben_extrato_coparticipacao',
  'ben_extrato_coparticipacao_baixar_pdf',
  'demonstrativo_ir',
  'demonstrativo_ir_baixar_pdf',
  'demonstrativo_ir_envio_email',
  'ben_declaracao_quitacao_anual',
  'ben_declaracao_quitacao_anual_envio_email',
  'ben_notificacoes_plano_avaliar',
  'ben_carencia_cpt',
  'ben_carencia_cpt_desc',
  'ben_simular_coparticipacao',
  'ben_simular_cop_evt_desc',
  'ben_guia_medico',
  'guia_medico_tenho_uma_guia',
  'guia_medico_recentes',
  'ben_agenda_medica',
  'ben_agenda_medica_reagendar',
  'ben_agenda_medica_cancelar',
  'ben_agenda_medica_busca_sga',
  'ben_lembrete_agenda_medica',
  'ben_atendimento_outra_cidade',
  'ben_noticia',
  'ben_agenda_online',
  'ben_agenda_online_nome_medico',
  'ben_psicologia_viva',
  'ben_corvia_corretora',
  'ben_telessaude_conexa',
  'ben_campanha_institucional',
  'ben_selo_consumidor',
  'ben_estacao_corvia',
  'ben_consulta_protocolos',
  'ben_consulta_protocolos_enviar_ouvidoria',
  'ben_consulta_protocolos_busca_motivo_categoria',
  'ben_consulta_manifestacoes',
  'ben_solicitacao_reembolso',
  'ben_atualizacao_cadastral',
  'ben_termos_lgpd',
  'ben_clube_vantagem',
  'ben_dados_produto',
  'ben_guia_facil',
  'ben_sos_corvia',
  'realizar_atendimento_indicacao',
  'ben_informacoes_intercambio',
  'ben_zl_questionarios',
  'ben_zl_orientacoes_saude',
  'ben_zl_programa_saude',
  'ben_zl_medicoes',
  'ben_zl_dispositivos_iot',
  'ben_zl_perfil_saude',
  'ben_zl_ocorrencias',
  'ben_zl_chat_singular',
  'ben_zl_questionario_perfil_saude',
  'ben_zl_health_connect',
  'ben_zl_apple_health',
  'ben_questionario_perfil_saude',
  'ben_gamificacao',
  'feedback',
  'suporte',
  'ben_res',
  'ben_res_interall',
  'ben_res_autorizador_medico',
  'ben_resultados_exames',
];

/** What needs no plan. */
const VISITOR_AUTHORITIES = [
  'notificacoes',
  'ben_faq',
  'ben_botao_sos',
  'ben_contato_sac',
  'ben_telefone_contato',
  'ben_unidade_atendimento',
  'laboratorio_consultar',
  'ben_buscar_funcionalidade',
  'ben_buscar_funcionalidade_por_voz',
  'ben_guia_medico',
  'guia_medico_recentes',
  'ben_atendimento_outra_cidade',
  'ben_noticia',
  'ben_agenda_online',
  'ben_corvia_corretora',
  'ben_campanha_institucional',
  'ben_selo_consumidor',
  'ben_zl_medicoes',
  'ben_zl_dispositivos_iot',
  'ben_zl_ocorrencias',
  'ben_zl_health_connect',
  'ben_zl_apple_health',
  'feedback',
  'suporte',
];

export const rightsOf = ({ visitante }: Enrolled) =>
  visitante ? VISITOR_AUTHORITIES : BASE_AUTHORITIES;
