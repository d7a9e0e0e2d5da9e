import type { Nested } from '@/core/navigation';
import type { AtributoMedicao, RegistroTimeline } from '@/features/timeline';

/** What is entered on the page that all kinds but the sleep have in common. */
export type AtributoMedicaoForm = Exclude<AtributoMedicao, 'sono'>;

export type MedicaoRoutes = {
  Medicoes: undefined;
  /**
   * Changes `record`, unless the measurement `isNew`: then the latest one of its kind, if there is
   * any, says where it begins. Once saved, it goes back to where it was opened.
   */
  Medicao: { atribute: AtributoMedicaoForm; isNew?: boolean; record?: RegistroTimeline | null };
  ComoMedir: { atribute: AtributoMedicao };
  MedicoesDashboard: { atribute: AtributoMedicao };
  RegistrosMedicoes: { atribute?: AtributoMedicao } | undefined;
  MetaPassosForm: { meta: number };
  /** Changes `record`; without one it makes a new one. */
  MedicaoFormSono: { record?: RegistroTimeline } | undefined;
};

declare module '@/core/navigation/routes' {
  interface Routes {
    Medicoes: Nested<MedicaoRoutes>;
  }
}
