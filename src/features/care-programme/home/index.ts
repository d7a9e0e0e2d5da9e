// What the home shows of the care programme, in one piece.
export { MinhaSaude } from './MinhaSaude';
export { WidgetPerfilSaudeQuestionario } from './WidgetPerfilSaudeQuestionario';
