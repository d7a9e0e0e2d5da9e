// What is asked of a fall, and the codes of the answers.
import type { Opcao } from '../profile/options';

export const perguntasQueda = {
  valor: 'Como houve a queda?',
  localQueda: 'Onde foi a queda?',
  acaoTomada: 'O que foi feito?',
  tipoLesao: 'O que aconteceu?',
  localFerimento: 'Onde foi o ferimento?',
  localFratura: 'Onde foi a fratura?',
};

export const tiposEventoQueda: Opcao[] = [
  { value: 'tropeco', label: 'Tropeço' },
  { value: 'escorrego', label: 'Escorrego' },
  { value: 'mal-estar', label: 'Mal-estar' },
];

export const tiposLocalQueda: Opcao[] = [
  { value: 'em_casa', label: 'Em casa' },
  { value: 'fora_de_casa', label: 'Fora de casa' },
];

export const tiposAcaoTomada: Opcao[] = [
  { value: 'nada', label: 'Nada' },
  { value: 'acionado_sos', label: 'Acionado SOS' },
  { value: 'hospital', label: 'Encaminhado ao hospital' },
];

export const tiposLesao: Opcao[] = [
  { value: 'ferimento', label: 'Ferimento' },
  { value: 'fratura', label: 'Fratura' },
];

const OUTRO_LOCAL: Opcao = { value: 'outro', label: 'Especifique outro' };

export const tiposLocalLesaoFerimento: Opcao[] = [
  { value: 'bracos', label: 'Braços' },
  { value: 'cabeca', label: 'Cabeça' },
  { value: 'costas', label: 'Costas' },
  { value: 'gluteos', label: 'Glúteos' },
  { value: 'pernas', label: 'Pernas' },
  OUTRO_LOCAL,
];

export const tiposLocalLesaoFratura: Opcao[] = [
  { value: 'braco', label: 'Braço' },
  { value: 'femur', label: 'Fêmur' },
  OUTRO_LOCAL,
];
