// What other features' screens use of the questionnaires. Only for code that is loaded on demand.
export { getQuestionarioPerfilDeSaude, type Questionario } from './services';
export { questionarios } from './topics';
