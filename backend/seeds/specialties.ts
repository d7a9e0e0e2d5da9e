/**
 * Turns small tables of number and name into lists of specialties, one for each kind of care, and
 * joins them into a single list. Keys come out of `Object.entries` as text, hence the plus signs,
 * and in ascending order however the table is written.
 */
const byId = (names: Record<number, string>) =>
  Object.entries(names).map(([id, descricao]) => ({ id: +id, codigo: +id, descricao }));

export const medicine = byId({
  10: 'Cardiologia',
  20: 'Pediatria',
  30: 'Dermatologia',
  40: 'Oftalmologia',
  41: 'Clínica Médica',
  42: 'Ginecologia e Obstetrícia',
  43: 'Ortopedia e Traumatologia',
  44: 'Otorrinolaringologia',
  45: 'Endocrinologia',
  46: 'Neurologia',
  47: 'Psiquiatria',
  48: 'Urologia',
  49: 'Gastroenterologia',
  50: 'Geriatria',
});

export const therapies = byId({
  60: 'Fisioterapia',
  61: 'Psicologia',
  62: 'Nutrição',
  63: 'Fonoaudiologia',
});

export const exams = byId({
  70: 'Análises Clínicas',
  71: 'Ultrassonografia',
  72: 'Ressonância Magnética',
  73: 'Tomografia',
  74: 'Raios X',
});

export const wards = byId({
  80: 'Pronto-Socorro Adulto',
  81: 'Pronto-Socorro Infantil',
  82: 'Maternidade',
  83: 'Internação',
});

/**
 * Joining checks nothing, so a number may be used in one of the four groups only.
 */
export const specialties = [...medicine, ...therapies, ...exams, ...wards];

/** Areas of practice, by the specialty that they belong to. */
export const areas = byId({ 110: 'Ecocardiografia', 120: 'Neonatologia', 146: 'Medicina do Sono' });
