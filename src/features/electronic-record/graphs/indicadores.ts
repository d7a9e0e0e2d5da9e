/**
 * Turns the id of an exam indicator into the Portuguese name that members read. The id has to
 * match a key letter for letter; one without an entry gives an empty string, neither undefined nor
 * the id itself.
 */
const NOMES: Partial<Record<string, string>> = {
  indicador_exame_hemoglobina: 'Hemoglobina',
  indicador_exame_contagem_plaquetas: 'Contagem de plaquetas ',
  indicador_exame_glicemia: 'Glicemia',
  indicador_exame_gicemia_basal: 'Glicemia basal',
  indicador_exame_colesterol_total: 'Colesterol total',
  indicador_exame_hdl: 'HDL',
  indicador_exame_ldl: 'LDL',
  indicador_exame_triglicerideos: 'Triglicerídeos',
  indicador_exame_ureia: 'Uréia',
  indicador_exame_creatinina: 'Creatina',
  indicador_exame_sodio: 'Sódio',
  indicador_exame_potassio: 'Potássio',
  indicador_exame_inr_rni: 'INR',
  indicador_exame_tsh: 'TSH',
  indicador_exame_t4_livre: 'T4 livre',
  indicador_exame_acido_urico: 'Ácido úrico',
};

/** What members call an indicator. */
export const resFormatText = (id: string) => NOMES[id] ?? '';
