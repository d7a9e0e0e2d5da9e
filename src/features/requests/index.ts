// What other features use of the member's requests.
export { CamposAnexos, type CamposAnexosHandle } from './attachments/CamposAnexos';
export type { DocumentoComFotos } from './attachments/documentos';
export { cadastros } from './registration/topics';
