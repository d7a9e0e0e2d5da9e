// What other features use of news and campaigns.
export { CampanhaHome } from './campaigns/CampanhaHome';
export { isOffered, onPressCampanha } from './campaigns/onPressCampanha';
export {
  type CampanhaInstitucional,
  getAbertura,
  postLeituraCampanha,
  tiposLeitura,
} from './campaigns/services';
export { CarrosselClube } from './content/CarrosselClube';
export { useMissing } from './content/useMissing';
export { NoticiaHome } from './news/NoticiaHome';
