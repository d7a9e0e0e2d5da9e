/** The kinds of measurement, in the order in which they are offered. */
export const medicaoAtributes = [
  'passos',
  'glicemia',
  'pressao_arterial',
  'peso',
  'altura',
  'circunferencia_abdominal',
  'circunferencia_quadril',
  'frequencia_cardiaca',
  'sono',
] as const;

/** The kinds of health occurrence, in the order in which they are offered. */
export const ocorrenciaAtributes = [
  'queda',
  'mal_estar',
  'crise_dor',
  'crise_alergica',
  'consulta_eletiva',
  'consulta_pronto_socorro',
  'internamento',
  'exame',
  'anotacoes',
] as const;

export type AtributoMedicao = (typeof medicaoAtributes)[number];
export type AtributoOcorrencia = (typeof ocorrenciaAtributes)[number];

/** What a record of the timeline is about. */
export type AtributoTimeline = AtributoMedicao | AtributoOcorrencia;

export const isMedicao = (atributo: AtributoTimeline): atributo is AtributoMedicao =>
  (medicaoAtributes as readonly string[]).includes(atributo);

/** The cards of the measurements' home. The first shows all that a watch counts. */
export const medicaoHomeAtributes = [
  'passos_freq_sono',
  'glicemia',
  'pressao_arterial',
  'peso',
  'altura',
  'circunferencia_abdominal',
  'circunferencia_quadril',
] as const;

export const timelineAtributesTitles: Record<
  AtributoTimeline | 'passos_freq_sono' | 'passos_meta',
  string
> = {
  glicemia: 'Glicemia',
  pressao_arterial: 'Pressão Arterial',
  peso: 'Peso',
  altura: 'Altura',
  circunferencia_abdominal: 'Circunferência Abdominal',
  circunferencia_quadril: 'Circunferência Quadril',
  passos: 'Passos',
  frequencia_cardiaca: 'Frequência cardíaca',
  sono: 'Tempo de sono',
  crise_alergica: 'Crise Alérgica',
  consulta_eletiva: 'Consulta Eletiva',
  mal_estar: 'Mal-Estar',
  consulta_pronto_socorro: 'Consulta em Pronto Socorro',
  queda: 'Queda',
  internamento: 'Internamento',
  crise_dor: 'Crise de Dor',
  exame: 'Exame',
  anotacoes: 'Observação',
  passos_freq_sono: '',
  passos_meta: 'Meta de passos',
};

/** The kinds as choices, of which one is all of them. */
export const optionsLabels = { ...timelineAtributesTitles, todos: 'Todos' };

export const timelineUnits: Partial<Record<AtributoTimeline, string>> = {
  glicemia: 'mg/dl',
  pressao_arterial: 'mmHg',
  peso: 'kg',
  // Kept in centimetres all the same.
  altura: 'm',
  circunferencia_abdominal: 'cm',
  circunferencia_quadril: 'cm',
};

/** The phones' health platforms, by the codes that synchronised records name them by. */
export const PlataformaExternaTitles = {
  GOOGLE_FIT: 'Google Fit',
  APPLE_HEALTH: 'Apple Saúde',
  HEALTH_CONNECT: 'Health Connect',
};

export type PlataformaExterna = keyof typeof PlataformaExternaTitles;
