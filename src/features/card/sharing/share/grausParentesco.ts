/**
 * Pairs the kinship codes that are sent with the labels shown. Order matters to the sharing tests:
 * choosing without naming an option must send PAI.
 */
export const GRAUS_PARENTESCO = [
  { value: 'PAI', label: 'Pai' },
  { value: 'MAE', label: 'Mãe' },
  { value: 'IRMAO', label: 'Irmão' },
  { value: 'AVO', label: 'Avó/Avô' },
  { value: 'FILHO', label: 'Filho/a' },
  { value: 'NETO', label: 'Neto/a' },
  { value: 'TIO_SOBRINHO', label: 'Tio/a ou sobrinho/a' },
  { value: 'PRIMO', label: 'Primo/a' },
  { value: 'SOGRO', label: 'Sogro/a' },
  { value: 'ENTEADO', label: 'Enteado/a ou Genro/ ou Nora' },
  { value: 'CUNHADO', label: 'Cunhado/a' },
  { value: 'OUTRO', label: 'Outro' },
];
