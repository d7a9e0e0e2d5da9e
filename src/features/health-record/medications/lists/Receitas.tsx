import { useState } from 'react';
import { usePress } from '@/core/hooks';
import { failure, success } from '@/core/http';
import { useNavigation, useParams } from '@/core/navigation';
import { type Choice, getPicture } from '@/forms/attachments/getPicture';
import { MedicamentosCard } from '../MedicamentosCard';
import type { ReceitaMedica } from '../records';
import type { MedicamentosRoutes } from '../routes';
import { deleteReceitaMedica, getReceitasMedicas } from '../services';
import { ImagePickerModal } from './ImagePickerModal';
import { MedicamentosList } from './MedicamentosList';

const QUESTION = {
  title: 'Excluir receita',
  message: 'Tem certeza que você quer excluir essa receita?',
};

const pick = (source: Choice) =>
  getPicture('all', source).then(success, () =>
    failure('Não foi possível anexar a receita, tente novamente'),
  );

const thumbnailOf = ({ anexos }: ReceitaMedica) => {
  const first = anexos?.[0];
  return typeof first === 'string' ? first : first?.uri;
};

/** The member's prescriptions. A new one begins with its picture. */
export function Receitas() {
  const navigation = useNavigation<MedicamentosRoutes>();
  const { receita } = useParams<MedicamentosRoutes, 'Medicamentos'>();
  const [isOpen, setOpen] = useState(false);
  const [getFoto, isPicking] = usePress(pick, {
    done: (image) => image && navigation.navigate('AdicionarReceita', { image }),
  });

  return (
    <>
      <MedicamentosList
        added={receita}
        empty="Nenhuma receita encontrada"
        isAdding={isPicking}
        load={getReceitasMedicas}
        onAdd={() => setOpen(true)}
        question={QUESTION}
        remove={deleteReceitaMedica}
        renderRow={(row, onDelete) => (
          <MedicamentosCard image={thumbnailOf(row)} nome={row.nome} onDelete={onDelete} />
        )}
      />
      <ImagePickerModal isActive={isOpen} onChoose={getFoto} onClose={() => setOpen(false)} />
    </>
  );
}
