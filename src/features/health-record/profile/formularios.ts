/*
 * Ties each section that is answered in a form to the questions it shows, the request that saves
 * it and the analytics event of that save. Because the table is a Record over ChaveSecao, a new
 * key there doesn't compile until it has an entry here. Allergies are no such key, as they are
 * saved one by one and not as a section.
 */
import type { Campo } from '@/forms/Form';
import {
  habitosVida,
  historicoCirurgias,
  historicoDoencas,
  historicoExames,
  usoMedicinal,
} from './campos';
import type { ChaveSecao } from './records';
import {
  insereAtributosPerfilSaudeCirurgias,
  insereAtributosPerfilSaudeDoencas,
  insereAtributosPerfilSaudeExames,
  insereAtributosPerfilSaudeHabitos,
  insereAtributosPerfilSaudeUsoMedicinal,
} from './services';

interface FormularioSecao {
  /** Some questions are for women alone. */
  camposPara: (isFemale: boolean) => Campo[];
  /**
   * The type is borrowed from one section, but inserirSecao makes all five requests, so each takes
   * the answers of a whole section.
   */
  inserir: typeof insereAtributosPerfilSaudeHabitos;
  /** Of analytics, when it is saved. */
  evento: string;
}

/** How each section is answered. */
export const FORMULARIOS: Record<ChaveSecao, FormularioSecao> = {
  habitosVida: {
    camposPara: habitosVida,
    inserir: insereAtributosPerfilSaudeHabitos,
    evento: 'zl_perfSaud_habVida_salvar',
  },
  historicoDoencas: {
    camposPara: historicoDoencas,
    inserir: insereAtributosPerfilSaudeDoencas,
    evento: 'zl_perfSaud_histDoenc_salvar',
  },
  historicoCirurgias: {
    camposPara: historicoCirurgias,
    inserir: insereAtributosPerfilSaudeCirurgias,
    evento: 'zl_perfSaud_histCirur_salvar',
  },
  historicoExames: {
    camposPara: historicoExames,
    inserir: insereAtributosPerfilSaudeExames,
    evento: 'zl_perfSaud_exames_salvar',
  },
  usoMedicinal: {
    camposPara: usoMedicinal,
    inserir: insereAtributosPerfilSaudeUsoMedicinal,
    evento: 'zl_perfSaud_usoMedic_salvar',
  },
};
