import type { Nested } from '@/core/navigation';
import type { PickedFile } from '@/forms/attachments/getPicture';
import type { Medicamento, ReceitaMedica } from './records';

export type MedicamentosRoutes = {
  /** What was just added on one of the forms. */
  Medicamentos: { medicacao?: Medicamento; receita?: ReceitaMedica } | undefined;
  AdicionarMedicacao: undefined;
  /** The picture that was taken or chosen. */
  AdicionarReceita: { image: PickedFile };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    Medicamentos: Nested<MedicamentosRoutes>;
  }
}
