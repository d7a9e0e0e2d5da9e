/** A benefit of the cooperative's own club. Null stands for what was left empty, as everywhere. */
interface Advantage {
  id: number;
  nome: string;
  imagem?: string | null;
  texto?: string;
  destaque: boolean;
}

export const advantages = (): Advantage[] => [
  {
    id: 1,
    nome: 'Cinema pela metade do preço',
    imagem: '/clube/cinema.png',
    texto:
      '<p><strong>50% de desconto</strong> em todas as sessões, de segunda a quinta.</p><p>Mostre o cartão virtual na bilheteria. Vale também para um acompanhante.</p>',
    destaque: true,
  },
  {
    id: 2,
    nome: 'Academia sem matrícula',
    imagem: '/clube/academia.png',
    texto:
      '<p>Matrícula grátis e <strong>20% de desconto</strong> na mensalidade das academias parceiras.</p><ul><li>Vitória: Rua das Flores, 10</li><li>Vila Velha: Avenida do Mar, 250</li></ul>',
    destaque: true,
  },
  {
    id: 3,
    nome: 'Farmácia: até 30% em medicamentos de uso contínuo',
    imagem: '',
    texto: '<p>Informe o seu CPF no caixa ou no site da farmácia.</p>',
    destaque: true,
  },
  {
    id: 4,
    nome: 'Curso de inglês',
    imagem: null,
    texto: '<p>15% de desconto em turmas novas, presenciais ou on-line.</p>',
    destaque: false,
  },
  {
    id: 5,
    nome: 'Passeio de escuna',
    // No longer there: the text is read without it.
    imagem: '/clube/escuna.png',
    texto: '<p>Duas horas pela baía, aos sábados. Crianças até 10 anos não pagam.</p>',
    destaque: false,
  },
];
