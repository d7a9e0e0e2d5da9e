// What other features use of the electronic health record.
export { ResTermoCadastro } from './ResTermoCadastro';
export { consentirRes, getResStatus, type ResStatusCartao } from './services';
