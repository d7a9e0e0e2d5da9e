/*
 * Fits the list shared with the prescriptions to medicines: it supplies how they are loaded,
 * deleted and drawn, and the way to their form. Loading, asking before a deletion and adding a
 * saved row are left to MedicamentosList.
 */
import { useNavigation, useParams } from '@/core/navigation';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { dosageOf } from '../dosage';
import { MedicamentosCard } from '../MedicamentosCard';
import type { MedicamentosRoutes } from '../routes';
import { deleteMedicamento, getMedicamentos } from '../services';
import { MedicamentosList } from './MedicamentosList';

const QUESTION = {
  title: 'Excluir medicamento',
  message: 'Tem certeza que você quer excluir esse medicamento?',
};

/** The medicines that the member takes. */
export function Medicacao() {
  const navigation = useNavigation<MedicamentosRoutes>();
  // Set when AddMedicacao has saved one, and cleared by the list once it has been added; undefined
  // on a plain visit.
  const { medicacao } = useParams<MedicamentosRoutes, 'Medicamentos'>();

  return (
    <MedicamentosList
      added={medicacao}
      empty="Nenhum medicamento encontrado"
      load={getMedicamentos}
      onAdd={() => navigation.navigate('AdicionarMedicacao')}
      question={QUESTION}
      remove={deleteMedicamento}
      renderRow={({ nome, usoContinuo, ...dosage }, onDelete) => (
        <MedicamentosCard
          nome={nome}
          onDelete={onDelete}
          subTexto={dosageOf(dosage)}
          tag={
            usoContinuo && (
              <CapsuleTag label="ESTÁ NA AGENDA" type="lightLimeGreen2" useZeloraStyle />
            )
          }
        />
      )}
    />
  );
}
