// The consent to open the electronic health record to those who treat its owner.
export { ResTermoCadastro } from './ResTermoCadastro';
export { consentirRes, getResStatus, type ResStatusCartao } from './services';
