/**
 * Lists help questions with their answers, each of which may be tied to one page of the app. The
 * pairs of page and page name are made once and spread into the entries, so two questions on one
 * page carry the same name. An entry without such a pair, like the one on carência, belongs to no
 * page.
 */
export interface Question {
  tema: string;
  /**
   * HTML, written by hand: a new answer has to escape a literal "<" or "&" and close its own tags.
   */
  descricao: string;
  anexo?: string;
  /** The page that it is about, and its name for members. */
  funcionalidade?: string;
  funcionalidadeDescricao?: string;
}

/**
 * Gives both page fields at once, ready to be spread, so that a page comes with its name.
 */
const about = (funcionalidade: string, funcionalidadeDescricao: string) => ({
  funcionalidade,
  funcionalidadeDescricao,
});

const BILLS = about('BoletosPage', 'Boletos');
const CARD = about('CartaoVirtualListaPage', 'Cartão virtual');
const CONTACT = about('ContatoPage', 'Entre em contato');
const GUIDES = about('ConsultaSolicitacoesPage', 'Liberação de guias');

/**
 * Entries have no id and nothing here sorts them: their place in the array is their order.
 */
export const questions: Question[] = [
  {
    ...CARD,
    tema: 'O cartão virtual vale como o de plástico?',
    descricao:
      '<p>Sim, em toda a rede. Na recepção, abra o cartão e <strong>gere o token</strong>, que vale por cinco minutos.</p>',
  },
  {
    ...CARD,
    tema: 'Como vejo o cartão dos meus dependentes?',
    descricao: '<p>Deslize o cartão para o lado. Cada pessoa do seu contrato tem o seu.</p>',
  },
  {
    ...BILLS,
    tema: 'Perdi o vencimento do boleto. E agora?',
    descricao:
      '<p>Pague com o mesmo código:</p><ol><li>Abra <strong>Boletos</strong>.</li><li>Escolha o boleto atrasado.</li><li>Pague com Pix ou com o código de barras.</li></ol><p>Multa e juros são somados ao valor pago.</p>',
  },
  {
    ...GUIDES,
    tema: 'Quanto tempo leva para liberar um exame?',
    descricao:
      '<p>Exames simples saem na hora. Os demais levam de 3 a 21 dias úteis, conforme a tabela anexa.</p>',
    anexo: 'prazos-de-liberacao.pdf',
  },
  {
    tema: 'O que é carência?',
    descricao:
      '<p>É o tempo entre o começo do plano e o dia em que um atendimento passa a ser coberto.</p>',
  },
  {
    ...CONTACT,
    tema: 'Como falo com um médico à noite?',
    descricao: '<p>O pronto atendimento funciona 24 horas, todos os dias.</p>',
  },
  {
    ...BILLS,
    tema: 'Posso receber o boleto por e-mail?',
    descricao: '<p>Pode. O boleto chega dez dias antes do vencimento.</p>',
  },
  {
    ...about('TermosLGPD', 'Termos de consentimento'),
    tema: 'Quem pode ver os meus dados de saúde?',
    descricao:
      '<p>Só quem atende você, e só com a sua autorização. Você pode mudar de ideia quando quiser.</p>',
  },
];
