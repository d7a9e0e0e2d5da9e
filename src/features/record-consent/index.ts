// The consent to open the electronic health record to those who treat its owner.
export { ConsentSwitch } from './ConsentSwitch';
export { ResTermoCadastro } from './ResTermoCadastro';
export { SobreRes } from './SobreRes';
export {
  consentimentoDe,
  consentirRes,
  desconsentirRes,
  getResStatus,
  type ResStatusCartao,
} from './services';
