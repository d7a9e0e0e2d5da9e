import { colors } from '@/ui/theme';
import { type SituacaoDebitoAutomatico, SituacaoDebitoEmContaEnum } from './services';

const { EM_ANALISE, APROVADO, REPROVADO } = SituacaoDebitoEmContaEnum;

const situacoes = [
  {
    code: EM_ANALISE,
    text: 'Alteração bancária em análise',
    square: colors.yellow,
    tag: { backgroundColor: colors.orange4, color: colors.orange },
  },
  {
    code: APROVADO,
    text: 'Alteração bancária aprovada',
    square: colors.limeGreen,
    tag: { backgroundColor: colors.lightLimeGreen2, color: colors.darkGreen2 },
  },
  {
    code: REPROVADO,
    text: 'Alteração bancária reprovada',
    square: colors.red,
    tag: { backgroundColor: colors.redButton, color: colors.white },
  },
];

/** Words and colours of a request's state; nothing for one that the app doesn't know. */
export const lookOf = (record: SituacaoDebitoAutomatico | undefined) =>
  situacoes.find(({ code }) => code === record?.situacao);
