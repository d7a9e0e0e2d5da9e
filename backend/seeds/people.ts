/*
 * Defines who can sign in after a reset, and with what peculiarities. The list in seeds() names
 * each person by card number and holds little more than what differs from the ordinary; name,
 * birth and the like come from the register through enrolled(). people() turns the list into
 * members, adding rights, cooperative settings and further cards, while seedPeople draws the
 * printed table from the same list, so the two cannot name different logins. The table and the
 * newcomer are worked out once, on import; members are built anew at each call, with dates counted
 * from the moment passed in.
 */
import { memberFrom, rightsOf } from '../accounts';
import { brDay, daysFrom } from '../dates';
import type { Member } from '../member';
import { OldRegister } from '../oldRegister';
import type { Singular, Usuario } from '../record';
import { cardOf, enrolled } from './register';
import { closedSemesters } from './uses';

/**
 * What is left out falls back to a default or to what the register says, so a new person needs
 * just id, email, numero and shows. The id must be unique, while numero may repeat: 104 and 105
 * are two logins of one enrolled person.
 */
interface SeedPerson {
  id: number;
  email: string;
  numero: string;
  password?: string;
  /** What one sees when signing in as this person. */
  shows: string;
  /**
   * Handed on to memberFrom() with the rest of the seed; people() does not apply it itself.
   */
  usuario?: Partial<Usuario>;
  /**
   * Laid over the cooperative's settings for this person alone, so two people of one cooperative
   * can see different behaviour.
   */
  singular?: Partial<Singular>;
  /** Feature codes beside everyone's. */
  adds?: string[];
  /**
   * Like usuario, passed through people() untouched for memberFrom() to use.
   */
  faceEnrolled?: boolean;
  /** Cards beside the own one. */
  family?: string[];
  /** Padded words, blanks for no text, zeros for no date. */
  hasOldRegister?: true;
}

/** Who has one of everything: many seeds are hers alone. */
export const MARINA_ID = 501;

/**
 * Stands in for a missing password in both seedPeople and people(). The two defaults must stay
 * equal, or the printed table would name a password that does not open the account. Marina's
 * second contract uses it as well.
 */
const PASSWORD = 'abc12345';
const OTHER_PASSWORD = 'senha123';

/**
 * A function and not a constant because some entries depend on the day: the closed semesters of
 * 581, and the unpaid bill of 518, whose competencia is the day 40 days ago without its first
 * three characters, leaving month and year. Marina has to stay first, since people() finds her by
 * position. Entries such as 519 or 587 differ from a plain person in nothing but id, email, numero
 * and shows, so what sets them apart hangs on their id or card number; changing either would lose
 * it.
 */
const seeds = (now: Date): SeedPerson[] => [
  {
    id: MARINA_ID,
    email: 'marina@example.com',
    numero: '01000000000123458',
    shows:
      'início completo, três cartões, dois contratos e um por adicionar (nascida em 01/02/1985)',
    singular: {
      dicas: ['home', 'noticias'],
      situacaoAutorizacao: [{ situacao: 3, textoAjuda: 'Negada: fale com o atendimento.' }],
    },
    adds: ['ben_multicontrato', 'ben_segunda_via_boleto_exibir_contratos', 'ben_clube_beneficios'],
  },
  {
    id: 502,
    email: 'joao@example.com',
    numero: '01000000000555013',
    shows:
      'filho de Marina: pediu para ver o cartão dela; reembolso pelo parceiro só com o titular',
    adds: ['ben_solicitacao_reembolso_reembolso_truv'],
  },
  {
    id: 503,
    email: 'caio@example.com',
    numero: '01000000000777008',
    shows: 'compartilhou o cartão com Marina (código EF34GH), e pode com quem não é cliente',
    singular: { permiteCompartilharCartaoUsuarioExterno: true },
  },
  {
    id: 511,
    email: 'bloqueado@example.com',
    numero: '01000000005110001',
    shows: 'desbloqueio da conta',
    usuario: { situacao: 'NAO_TROCOU_SENHA', situacaoCadastroDocumento: 'PENDENTE' },
    singular: { verificacaoReconhecimentoFacial: true },
  },
  {
    id: 512,
    email: 'tentativas@example.com',
    numero: '01000000005120007',
    shows: 'tentativas de identificação esgotadas',
    usuario: { situacaoCadastroDocumento: 'PENDENTE', bloqueadoPorTentativasPositivacao: true },
    singular: { verificacaoReconhecimentoFacial: true },
  },
  {
    id: 513,
    email: 'vencido@example.com',
    numero: '01000000005130002',
    shows: 'fotos do documento vencido',
    usuario: { situacaoCadastroDocumento: 'VENCIDO' },
    singular: { verificacaoReconhecimentoFacial: true },
  },
  {
    id: 514,
    email: 'desligado@example.com',
    numero: '01000000005140008',
    shows: 'início: documento vencido, verificação desligada',
    usuario: { situacaoCadastroDocumento: 'VENCIDO' },
  },
  {
    id: 515,
    email: 'sms@example.com',
    numero: '01000000005150003',
    shows: 'código por SMS',
    usuario: { situacao: 'PENDENTE' },
    singular: { verificacaoPorSMS: true },
    adds: ['ben_registro_confirmacao_email'],
  },
  {
    id: 516,
    email: 'email@example.com',
    numero: '01000000005160009',
    shows: 'código por e-mail',
    usuario: { situacao: 'PENDENTE' },
    adds: ['ben_registro_confirmacao_email'],
  },
  {
    id: 517,
    email: 'semcodigo@example.com',
    numero: '01000000005170004',
    shows: 'início: confirmação pendente, mas não exigida',
    usuario: { situacao: 'PENDENTE' },
  },
  {
    id: 518,
    email: 'avisos@example.com',
    numero: '01000000005180000',
    shows: 'um aviso a cada abertura: campanha, uso do plano, pesquisa, pedido, atraso',
    adds: [
      'ben_notificacoes_plano_home',
      'ben_avaliar_nps',
      'ben_app_vibo_home',
      'ben_solicitacao_liberacao_foto_popup_alteracoes',
      'ben_boleto_eletronico_notifica_inadimplencia',
      'ben_zl_health_connect_home',
      'ben_zl_apple_health_home',
    ],
    usuario: {
      deveExibirModalInadimplencia: true,
      boletosInadimplentes: [
        { doc: 9001, competencia: brDay(daysFrom(now, -40)).slice(3), valor: 350.4 },
      ],
    },
  },
  {
    id: 519,
    email: 'cartaobloqueado@example.com',
    numero: '01000000005190005',
    shows: 'desbloqueio do cartão',
  },
  {
    id: 561,
    email: 'cartaovalidade@example.com',
    numero: '01000000005610004',
    shows: 'desbloqueio do cartão com a validade',
    adds: ['ben_desbloqueio_cartao_data_validade'],
  },
  {
    id: 562,
    email: 'cartaocadastro@example.com',
    numero: '01000000005620000',
    shows: 'desbloqueio do cartão com a confirmação do cadastro',
    adds: ['ben_desbloqueio_cartao_alteracao_cadastral', 'ben_cep_generico'],
  },
  {
    id: 563,
    email: 'cartaorosto@example.com',
    numero: '01000000005630005',
    shows: 'desbloqueio do cartão pelo rosto',
    singular: { verificacaoReconhecimentoFacial: true },
    adds: ['ben_desbloqueio_cartao_positivacao_facial'],
  },
  {
    id: 564,
    email: 'cartaoalteracao@example.com',
    numero: '01000000005640000',
    shows: 'desbloqueio do cartão com a alteração do cadastro',
    adds: ['ben_atualizacao_cadastral_analise'],
  },
  {
    id: 583,
    email: 'cadastro@example.com',
    numero: '01000000005830004',
    shows:
      'alteração do cadastro analisada, com documentos; uma devolvida para corrigir; cadastro antigo',
    hasOldRegister: true,
    family: ['01000000005840000', '01000000005850005'],
    adds: [
      'ben_atualizacao_cadastral_analise',
      'ben_atualizacao_cadastral_mostrar_end_dependentes',
    ],
  },
  {
    id: 581,
    email: 'semestral@example.com',
    numero: '01000000005810003',
    shows: 'extrato de utilização por semestre',
    singular: { tipoExtratoUtilizacao: 'SEMESTRAL', semestres: closedSemesters(now) },
  },
  {
    id: 582,
    email: 'custos@example.com',
    numero: '01000000005820009',
    shows: 'extrato e simulação de custos, em vez de coparticipação',
    adds: ['ben_simular_custo_operacional', 'ben_simular_custo_evt_desc'],
  },
  {
    id: 586,
    email: 'debito@example.com',
    numero: '01000000005860000',
    shows: 'débito automático em vigor, e uma troca de conta reprovada',
  },
  {
    id: 587,
    email: 'menor@example.com',
    numero: '01000000005870006',
    shows: 'titular menor de idade: o contato pede quem é responsável',
  },
  {
    id: 588,
    email: 'visitante@example.com',
    numero: '01000000005880001',
    shows: 'visitante, sem plano',
  },
  {
    id: 531,
    email: 'consentimento@example.com',
    numero: '01000000005310000',
    shows: 'pedido de acesso dos dependentes',
    singular: {
      exibeModalTitularCartDepend: true,
      textoModalTitularCartDepend:
        'Seus dependentes podem precisar do cartão um do outro quando você não estiver por perto.',
    },
  },
  {
    id: 532,
    email: 'senha@example.com',
    numero: '01000000005320006',
    shows: 'lembrete de troca da senha',
    singular: {
      habilitarPeriodoTrocaSenha: true,
      avisarUsuarioTrocarSenha: true,
      mensagemAvisoUsuarioTrocaSenha:
        'Faz seis meses que você usa a mesma senha. Troque-a para manter seus dados protegidos.',
    },
  },
  {
    id: 533,
    email: 'codigo@example.com',
    numero: '01000000005330001',
    shows: 'troca da senha e do e-mail com código, senha forte',
    singular: { verificacaoPorSMS: true, verificacaoEmailOperadora: true },
    adds: ['ben_confirmacao_alteracao_email_senha', 'ben_senha_forte'],
  },
  {
    id: 101,
    email: 'ana@exemplo.com.br',
    numero: '09010000000001014',
    password: OTHER_PASSWORD,
    shows:
      'beneficiária comum de outra cooperativa; motivo das negativas, reembolso por um parceiro',
    adds: [
      'ben_solicitacao_reembolso_reembolso_truv',
      'ben_autorizacao_exibir_motivo_negativa',
      'ben_autorizacao_eventos_analise_negada',
      'ben_solicitacao_liberacao_foto_tipos_solicitacao',
    ],
  },
  {
    id: 102,
    email: 'bruno@exemplo.com.br',
    numero: '09010000000002010',
    password: OTHER_PASSWORD,
    shows: 'desbloqueio da conta com validade e nome da mãe',
    usuario: { situacao: 'NAO_TROCOU_SENHA' },
  },
  {
    id: 103,
    email: 'carla@exemplo.com.br',
    numero: '09010000000003017',
    password: OTHER_PASSWORD,
    shows: 'confirmação de identidade e termo do reconhecimento facial',
    usuario: { situacaoCadastroDocumento: 'PENDENTE' },
    singular: { verificacaoReconhecimentoFacial: true },
    adds: ['ben_termo_consentimento_checkin_beneficiario'],
  },
  {
    id: 104,
    email: 'davi@exemplo.com.br',
    numero: '09010000000004013',
    password: OTHER_PASSWORD,
    shows: 'dois acessos do mesmo CPF',
  },
  {
    id: 105,
    email: 'familia@exemplo.com.br',
    numero: '09010000000004013',
    password: OTHER_PASSWORD,
    shows: 'o segundo acesso, do responsável financeiro',
    usuario: { respFinanceiro: true },
  },
  {
    id: 106,
    email: 'elisa@exemplo.com.br',
    numero: '09010000000005010',
    password: OTHER_PASSWORD,
    shows: 'recuperação da senha pelo rosto',
    faceEnrolled: true,
  },
  {
    id: 107,
    email: 'fabio@exemplo.com.br',
    numero: '09010000000006016',
    password: OTHER_PASSWORD,
    shows: 'check-in facial em um local de atendimento, e antes de uma consulta por vídeo',
    faceEnrolled: true,
    singular: {
      verificacaoReconhecimentoFacial: true,
      permitirBeneficiarioPilotoPositivacao: true,
    },
    adds: [
      'ben_positivacao_facial',
      'ben_checkin_atendimento_endereco_prestador',
      'ben_agenda_medica_positivacao_facial',
    ],
  },
];

/** Who a person may sign in as, for the table that `npm start` prints. */
export const seedPeople = seeds(new Date()).map(
  ({ numero, email, password = PASSWORD, shows }) => ({
    name: enrolled(numero).nome,
    login: email,
    password,
    shows,
  }),
);

/**
 * Enrolled, yet named by no seed, so people() makes no member for him and his registration is
 * still open. Giving his number to a seed would end that. A person in the register may have no
 * card, hence the optional plan below.
 */
const heitor = enrolled('09020000000009028');

/** Somebody who can still register, with what the app asks for. */
export const seedNewcomer = {
  name: heitor.nome,
  cpf: heitor.cpf,
  plan: heitor.cartao?.plano,
  born: brDay(heitor.nascimento),
};

/** Everyone with access to the app after a reset. */
export function people(now: Date): Member[] {
  // The named parts are used here, and the remainder stays together in seed, so that a field added
  // to SeedPerson reaches memberFrom() without a change to this line.
  const members = seeds(now).map(
    ({ id, email, numero, password = PASSWORD, adds = [], family = [], ...seed }) => {
      // Looked up by card number, which is why name, cpf and birth are not repeated in the seeds.
      const person = enrolled(numero);
      // Rights that follow from the enrolment come first, then the person's extras. A seed can add
      // a right this way but not take one away, and a code found in both would stand twice, which
      // does not matter to includes().
      const authorities = [...rightsOf(person), ...adds];
      // The steps after this one change the member it returns, so they have to follow it.
      const member = memberFrom(person, { ...seed, id, email, password, authorities }, now);
      // The seed wins wherever both set a field. The merge goes one level deep: a list such as
      // dicas replaces the former one whole. It makes a new object instead of writing into the
      // old, so other members that might hold the same settings keep theirs.
      member.record.singular = { ...member.record.singular, ...seed.singular };
      // Each call makes a new one, so what a session changes in it is gone after the next reset.
      if (seed.hasOldRegister) member.register = new OldRegister();
      // Added behind the cards memberFrom() gave. For 583 that means two more, each looked up in
      // the register like the person's own; for those without family nothing is pushed.
      member.record.cartoes.push(...family.map((card) => cardOf(enrolled(card), now)));
      return member;
    },
  );
  // Takes the first member, whoever that is. With another person at the head of seeds() the two
  // cards below would go to them without any error. The optional chaining merely satisfies the
  // type, which allows for an empty list.
  const [marina] = members;
  marina?.record.cartoes.push(
    cardOf(enrolled('01000000000678905'), now),
    cardOf(enrolled('01000000000999116'), now),
  );

  // A second contract of Marina's login.
  const rui = memberFrom(
    enrolled('01000000000222006'),
    { id: 777, holderId: MARINA_ID, email: 'marina@example.com', password: PASSWORD },
    now,
  );
  // Rui shares email and password with Marina but has an id of his own, 777, and names her as
  // holder. One login therefore belongs to two members, and code that looks up by email must
  // expect both. As he comes last, a search from the front meets Marina first.
  return [...members, rui];
}
