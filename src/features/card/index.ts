// What other features use of the member card.
export { HomeCard } from './home/HomeCard';
export { getTokenPositivacao } from './services';
export { type TokenCartao, token } from './slice';
export { postPositivacaoDesbloqueio, type RespostaDesbloqueio } from './unblock/services';
