// What other features use of news and campaigns.
export { onPressCampanha } from './campaigns/onPressCampanha';
export {
  type CampanhaInstitucional,
  getAbertura,
  postLeituraCampanha,
  tiposLeitura,
} from './campaigns/services';
export { CarrosselClube } from './content/CarrosselClube';
export { NoticiaHome } from './news/NoticiaHome';
