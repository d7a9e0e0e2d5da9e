import { drawingsOf } from './drawingsOf';

const drawing = drawingsOf(
  () => require('./deviceDrawings.json') as typeof import('./deviceDrawings.json'),
);

/** What health devices measure, in the colour given as `fill`. */
export const deviceIcons = {
  Heart: drawing('Heart'),
  Sleep: drawing('Sleep'),
  Steps: drawing('Steps'),
  Calories: drawing('Calories'),
  Distancia: drawing('Distancia'),
  Tempo: drawing('Tempo'),
  Balance: drawing('Balance'),
  IMC: drawing('IMC'),
  BodyFatData: drawing('BodyFatData'),
  VisceralFatData: drawing('VisceralFatData'),
  WaterBody: drawing('WaterBody'),
  PhysicalAge: drawing('PhysicalAge'),
  Protein: drawing('Protein'),
  Bone: drawing('Bone'),
  MusclePercent: drawing('MusclePercent'),
  MuscleSkeleton: drawing('MuscleSkeleton'),
  User: drawing('User'),
  SIS: drawing('SIS'),
  DIA: drawing('DIA'),
  PAM: drawing('PAM'),
  DROP: drawing('DROP'),
};
