import type { Member } from '../member';
import { MARINA_ID } from './people';

export interface ConsentTerm {
  titulo: string;
  texto: string;
  numeroVersao: number;
  pathArquivoImagemAdicional?: string;
}

export interface CareLine {
  id: number;
  titulo: string;
  descricao: string;
  pathArquivoImagem?: string;
  /** How members come in. Without it only their doctor brings them in. */
  joins?: 'ADESAO' | 'ADESAO_SEM_QUESTIONARIO' | 'AGRADECIMENTO_INTERESSE' | 'VIBO';
  leaves?: 'DESLIGAMENTO' | 'DESLIGAMENTO_SEM_QUESTIONARIO';
  /** Signed on joining. */
  termo?: ConsentTerm;
  /** Signed on leaving. Not every line announces it. */
  discharge?: ConsentTerm;
  formaAltaDesligamento?: 'MEDIANTE_TERMO_ALTA_DESLIGAMENTO';
}

const term = (what: string): ConsentTerm => ({
  titulo: `Termo de consentimento: ${what}`,
  texto: `
    <p>Ao participar da linha de cuidado <b>${what}</b>, autorizo a equipe de saúde da cooperativa a:</p>
    <ul>
      <li>consultar meus exames e atendimentos;</li>
      <li>entrar em contato comigo por telefone, mensagem ou pelo aplicativo;</li>
      <li>combinar comigo metas e lembretes.</li>
    </ul>
    <p>A participação é gratuita, e posso sair quando quiser.</p>`,
  numeroVersao: 3,
});

const discharge: ConsentTerm = {
  titulo: 'Termo de desligamento',
  texto:
    '<p>Estou ciente de que a equipe deixa de me acompanhar, e de que devo seguir o tratamento com o meu médico.</p>',
  numeroVersao: 2,
};

const about = (first: string, ...rest: string[]) =>
  [first, ...rest].map((paragraph) => `<p>${paragraph}</p>`).join('<p></p>');

export const lines: CareLine[] = [
  {
    id: 21,
    titulo: 'Gestante',
    descricao: about(
      'Do teste positivo aos primeiros dias do bebê, uma enfermeira acompanha você.',
      'Ela lembra das consultas e dos exames do pré-natal, tira dúvidas e ouve você.',
    ),
    pathArquivoImagem: 'linhas/vacina.png',
    joins: 'ADESAO',
    leaves: 'DESLIGAMENTO',
    termo: term('Gestante'),
  },
  {
    id: 22,
    titulo: 'Diabetes sob controle',
    descricao: about(
      'Metas de glicemia, alimentação e remédios, combinadas com quem entende do assunto.',
      'A equipe acompanha suas medições e fala com você quando algo muda.',
    ),
    pathArquivoImagem: 'linhas/check-up.png',
    joins: 'ADESAO',
    leaves: 'DESLIGAMENTO',
    discharge,
  },
  {
    id: 23,
    titulo: 'Coração em dia',
    descricao: about('Para quem convive com pressão alta ou já teve um problema no coração.'),
    pathArquivoImagem: 'linhas/caminhada.png',
    joins: 'ADESAO',
    leaves: 'DESLIGAMENTO',
  },
  {
    id: 24,
    titulo: 'Respire sem cigarro',
    descricao: about('Doze semanas de apoio para parar de fumar, em grupo ou por telefone.'),
    pathArquivoImagem: 'linhas/respire.png',
    joins: 'ADESAO_SEM_QUESTIONARIO',
    leaves: 'DESLIGAMENTO_SEM_QUESTIONARIO',
  },
  {
    id: 25,
    titulo: 'Vida ativa',
    descricao: about('Caminhadas, treinos leves e conversas sobre uma vida mais saudável.'),
    pathArquivoImagem: 'linhas/academia.png',
    joins: 'ADESAO_SEM_QUESTIONARIO',
    leaves: 'DESLIGAMENTO_SEM_QUESTIONARIO',
  },
  {
    id: 26,
    titulo: 'Saúde mental',
    descricao: about('Escuta e orientação para atravessar momentos difíceis.'),
    joins: 'AGRADECIMENTO_INTERESSE',
  },
  {
    id: 27,
    titulo: 'Coluna sem dor',
    descricao: about('Exercícios e postura para quem tem dor nas costas há mais de três meses.'),
    joins: 'ADESAO',
    leaves: 'DESLIGAMENTO',
    termo: term('Coluna sem dor'),
    discharge,
    formaAltaDesligamento: 'MEDIANTE_TERMO_ALTA_DESLIGAMENTO',
  },
  {
    id: 28,
    titulo: 'Primeiros mil dias: acompanhamento do bebê e da família até os dois anos',
    descricao: about('Da chegada do bebê ao segundo aniversário.'),
    joins: 'VIBO',
    leaves: 'DESLIGAMENTO_SEM_QUESTIONARIO',
    termo: term('Primeiros mil dias'),
  },
  {
    id: 29,
    titulo: 'Cuidado em casa',
    descricao: about('Visitas da equipe a quem não pode sair de casa, a pedido do médico.'),
  },
  {
    id: 30,
    titulo: 'Peso saudável',
    descricao: about('Nutricionista e psicóloga ao seu lado, sem dietas da moda.'),
    joins: 'ADESAO',
    leaves: 'DESLIGAMENTO_SEM_QUESTIONARIO',
  },
];

export type Part = 'PERFIL_DO_USUARIO' | 'PARTICIPEI' | 'PARTICIPO' | 'CONVIDADO';

export interface Invitation {
  id: number;
  idProgramaSaude: number;
  nomeProgramaSaude: string;
  situacaoConvite: 'ENVIADO' | 'ACEITO';
  situacaoTermo: 'ENVIADO' | 'ACEITO' | null;
  termo: ConsentTerm | null;
  mensagemConvite: string | null;
  nomeSingular: string;
  telefoneContato?: string;
}

/** What a member has to do with the care lines. */
interface CareState {
  /** By the id of the line. */
  parts: Map<number, Part>;
  /** Lines whose questionnaire has shown that they are not for this member. */
  refused: Set<number>;
  invitations: Invitation[];
  lastInvitation: number;
}

export const lineOf = (id: unknown) => lines.find((each) => each.id === Number(id));

export function invite(
  state: CareState,
  { id, titulo, termo }: CareLine,
  nomeSingular: string,
  rest: Partial<Invitation> = {},
) {
  const invitation: Invitation = {
    id: ++state.lastInvitation,
    idProgramaSaude: id,
    nomeProgramaSaude: titulo,
    situacaoConvite: 'ENVIADO',
    situacaoTermo: null,
    termo: termo ?? null,
    mensagemConvite: null,
    nomeSingular,
    telefoneContato: '0800 200 1000',
    ...rest,
  };
  state.invitations.push(invitation);
  return invitation;
}

/** Marina stands in every relation to a care line. */
export function careState({ id, record }: Member): CareState {
  const state: CareState = {
    parts: new Map(),
    refused: new Set(),
    invitations: [],
    lastInvitation: 10,
  };
  if (id !== MARINA_ID) return state;

  const invited = (line: number, rest?: Partial<Invitation>) => {
    const found = lineOf(line);
    if (found) invite(state, found, record.singular.nome, rest);
    state.parts.set(line, 'CONVIDADO');
  };
  invited(21);
  invited(30, {
    mensagemConvite:
      'Na sua última consulta você falou em cuidar do peso. Vamos começar juntos, no seu ritmo?',
  });
  invited(27, { situacaoConvite: 'ACEITO', situacaoTermo: 'ENVIADO' });
  state.parts.set(22, 'PARTICIPO');
  state.parts.set(25, 'PARTICIPO');
  state.parts.set(28, 'PARTICIPEI');
  state.parts.set(23, 'PERFIL_DO_USUARIO');
  return state;
}
