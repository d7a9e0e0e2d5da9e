// What stands under the cards comes in one piece, once they are drawn.
export { BoxSolicitacoesComPendencia } from '@/features/authorizations';
export { PositivacaoFacialHome } from '@/features/identity';
export { BuscaFuncionalidades } from '../grid/BuscaFuncionalidades';
export { HomeMenu } from '../menu/HomeMenu';
