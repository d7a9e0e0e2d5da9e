const OUTRO = { value: 'outro', label: 'Outro' };

/** What went before a measurement of the blood, as the member tells it. */
export const situacoesMedicao = {
  glicemia: [
    { value: 'jejum', label: 'Em jejum' },
    { value: 'apos_cafe', label: 'Após o café' },
    { value: 'apos_almoco', label: 'Após o almoço' },
    { value: 'apos_janta', label: 'Após a janta' },
    { value: 'apos_atividade_fisica', label: 'Após atividade física' },
    OUTRO,
  ],
  pressao_arterial: [
    { value: 'em_repouso', label: 'Em repouso' },
    { value: 'apos_cafe', label: 'Após o café' },
    { value: 'apos_atividade_fisica', label: 'Após atividade física' },
    { value: 'nervoso_estressado', label: 'Nervoso/estressado' },
    { value: 'com_dor', label: 'Com dor' },
    OUTRO,
  ],
};

export const hasSituacoes = (atributo: string): atributo is keyof typeof situacoesMedicao =>
  atributo in situacoesMedicao;
