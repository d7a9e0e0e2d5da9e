// The codes of the health record, as the back end keeps them, with what members read for them.
import type { Maybe } from '@/core/maybe';

/**
 * One choice of a select: the label is read by members, the value is what is stored and compared.
 */
export interface Opcao {
  label: string;
  value: string;
}

/** Told in words of the member's own. Occurrences write it in capitals. */
export const OUTRO = 'outro';

/** An allergy's code begins with that of its category. */
const alergiasDe = (categoria: string, alergias: Record<string, string>): Opcao[] => [
  ...Object.entries(alergias).map(([label, code]) => ({ label, value: `${categoria}_${code}` })),
  { label: 'Outros', value: OUTRO },
];

/**
 * The allergies of each category, in the order in which they are offered. The value of a category
 * is also handed to alergiasDe as the prefix, and the two must stay equal. The prefix keeps equal
 * names apart: "Látex" is alergia_contato_latex under contact and alergia_respiratoria_latex under
 * respiratory. Only "Outros" has the same code, "outro", in every category, so getNomeAlergia
 * finds it in the first one and still returns the right label.
 */
const CATEGORIAS = [
  {
    value: 'alergia_alimentar',
    label: 'Alergia alimentar',
    tipo: 'Alimentar',
    alergias: alergiasDe('alergia_alimentar', {
      'Frutas cítricas': 'frutas_citricas',
      'Frutos do mar': 'frutos_mar',
      Glúten: 'gluten',
      Leite: 'leite',
      'Nozes/castanhas/amendoim': 'nozes_castanhas_amendoim',
      Ovos: 'ovos',
    }),
  },
  {
    value: 'alergia_contato',
    label: 'Alergia de contato',
    tipo: 'Contato',
    alergias: alergiasDe('alergia_contato', {
      Cosméticos: 'cosmeticos',
      Látex: 'latex',
      Níquel: 'niquel',
      'Pelos de animais': 'pelo_animais',
      Solvente: 'solvente',
      Têxteis: 'texteis',
    }),
  },
  {
    value: 'alergia_insetos',
    label: 'Alergia a insetos',
    tipo: 'Insetos',
    alergias: alergiasDe('alergia_insetos', {
      Abelha: 'abelha',
      Formiga: 'formiga',
      Pernilongo: 'pernilongo',
    }),
  },
  {
    value: 'alergia_medicamentosa',
    label: 'Alergia medicamentos',
    tipo: 'Medicamento',
    alergias: alergiasDe('alergia_medicamentosa', {
      'Ácido acetilsalicílico': 'acido_acetilsalicilico',
      Amoxicilina: 'amoxicilina',
      Anestésicos: 'anestesicos',
      Contrastes: 'contrastes',
      Diclofenaco: 'diclofenaco',
      Dipirona: 'dipirona',
      Iodo: 'iodo',
      Penicilina: 'penicilina',
    }),
  },
  {
    value: 'alergia_respiratoria',
    label: 'Alergia respiratória',
    tipo: 'Respiratório',
    alergias: alergiasDe('alergia_respiratoria', {
      Fungos: 'fungos',
      Látex: 'latex',
      'Pelos de animais': 'pelo_animais',
      Perfume: 'perfume',
      Poeira: 'poeira',
      Pólen: 'polen',
    }),
  },
];

/**
 * The match is exact. Null, an empty string or a code that isn't listed gives undefined, which
 * getAlergiasPorTipo turns into an empty list and getTipoAlergia into an empty string.
 */
const categoriaDe = (value: Maybe<string>) => CATEGORIAS.find((each) => each.value === value);

/**
 * Leaves out the short name and the allergies, so that a select gets plain choices. The groups of
 * allergies in the profile take their titles from these labels, so a new label here changes those
 * as well.
 */
export const categoriasAlergia: Opcao[] = CATEGORIAS.map(({ label, value }) => ({ label, value }));

/** The allergies of a category; none of what is no category. */
export const getAlergiasPorTipo = (categoria: Maybe<string>): Opcao[] =>
  categoriaDe(categoria)?.alergias ?? [];

/** What an allergy is called. Older ones may stand under another category than their own. */
export const getNomeAlergia = (valor: Maybe<string>) =>
  CATEGORIAS.flatMap(({ alergias }) => alergias).find(({ value }) => value === valor)?.label ?? '';

/** A category's short name. */
export const getTipoAlergia = (categoria: Maybe<string>) => categoriaDe(categoria)?.tipo ?? '';

/** Where a crisis of pain is felt. */
export const criseDeDorOptions: Opcao[] = [
  { label: 'Dor de cabeça', value: 'DOR_DE_CABECA' },
  { label: 'Dor precordial (dor no peito)', value: 'DOR_PRECORDIAL' },
  { label: 'Dor abdominal/barriga', value: 'DOR_ABDOMINAL' },
  { label: 'Dores nas costas', value: 'DOR_COSTAS' },
  { label: 'Dores musculares', value: 'DOR_MUSCULAR' },
  { label: 'Dores articulares (joelho, quadril, ombro, …)', value: 'DOR_ARTICULAR' },
  { label: 'Outras (texto livre)', value: 'OUTRO' },
];

/**
 * How a member can feel unwell. These codes are in capitals, unlike those of allergies, so "OUTRO"
 * here isn't equal to the constant OUTRO unless the case is evened out first. DOR_PRECORDIAL and
 * OUTRO are also among criseDeDorOptions: a code alone doesn't tell which of the two lists it was
 * chosen from. The values go by what the back end keeps, so a label may be reworded freely but a
 * value may not.
 */
export const malEstarOptions: Opcao[] = [
  { label: 'Ansiedade', value: 'ANSIEDADE' },
  { label: 'Bradicardia', value: 'BRADICARDIA' },
  { label: 'Confusão mental', value: 'CONFUSAO_MENTAL' },
  { label: 'Dor precordial (dor no peito)', value: 'DOR_PRECORDIAL' },
  { label: 'Estado gripal', value: 'ESTADO_GRIPAL' },
  { label: 'Fraqueza', value: 'FRAQUEZA' },
  { label: 'Febre', value: 'FEBRE' },
  { label: 'Hipotermia', value: 'HIPOTERMIA' },
  { label: 'Hipoxemia / Falta de ar', value: 'HIPOXEMIA' },
  { label: 'Hipoglicemia', value: 'HIPOGLICEMIA' },
  { label: 'Hiperglicemia', value: 'HIPERGLICEMIA' },
  { label: 'Náusea/Vômito', value: 'NAUSEA_VOMITO' },
  // The back end's own spelling.
  { label: 'Perda de consciência (desmaio)', value: 'DESMAN' },
  { label: 'Sintomas urinários', value: 'SINTOMAS_URINARIOS' },
  { label: 'Sintomas digestivos/estômago', value: 'SINTOMAS_DIGESTIVOS' },
  { label: 'Taquicardia', value: 'TAQUICARDIA' },
  { label: 'Tosse', value: 'TOSSE' },
  { label: 'Zumbido (no ouvido)', value: 'ZUMBIDO_OUVIDO' },
  { label: 'Outros', value: 'OUTRO' },
];
