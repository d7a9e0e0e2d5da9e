// What other features use of news and campaigns.
export { postLeituraCampanha, tiposLeitura } from './campaigns/services';
