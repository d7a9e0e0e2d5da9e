// What other features use of guide release.
export { BoxSolicitacoesComPendencia } from './home/BoxSolicitacoesComPendencia';
