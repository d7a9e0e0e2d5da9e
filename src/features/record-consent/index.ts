// The consent to open the electronic health record to those who treat its owner.
export { ResTermoCadastro } from './ResTermoCadastro';
export { SobreRes } from './SobreRes';
export { Switch } from './Switch';
export {
  consentimentoDe,
  consentirRes,
  desconsentirRes,
  getResStatus,
  type ResStatusCartao,
} from './services';
