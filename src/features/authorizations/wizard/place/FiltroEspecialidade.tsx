import { useState } from 'react';
import { useLoad } from '@/core/hooks';
import { orderAsc, sort } from '@/core/util/lists';
import { getEspecialidades } from '@/features/directory';
import { type Especialidade, getTabelaEspecialidades } from '@/features/directory/specialties';
import { Search } from '@/forms/inputs/Search';
import { ItemFiltro } from '../../Chips';
import { TIPOS_PRESTADOR } from './search';

const ANY: Especialidade = { id: 0, codigo: 0, descricao: 'Qualquer especialidade' };

/** A place can be chosen without this filter: its failure takes nobody away from the list. */
const QUIET = { quiet: true };

interface FiltroEspecialidadeProps {
  ibge: number | undefined;
  value: Especialidade | undefined;
  disabled: boolean;
  onChange: (especialidade: Especialidade) => void;
}

/** The specialties that are offered in the city. Where there are none, there is no chip. */
export function FiltroEspecialidade({ ibge, value, disabled, onChange }: FiltroEspecialidadeProps) {
  const [isOpen, setOpen] = useState(false);
  const table = useLoad('table', () => getTabelaEspecialidades(QUIET));
  const { data: offered } = useLoad(ibge, (codigoIbge) =>
    getEspecialidades({ codigoIbge, tipoPrestador: TIPOS_PRESTADOR }, QUIET),
  );
  const inCity = table.data?.filter(({ id }) => offered?.includes(id));
  const chosen = value?.id ? value.descricao : undefined;
  // A condition that narrows the list is always in sight, and can be taken back.
  if (!offered?.length && !chosen) return null;

  return (
    <Search<Especialidade>
      keyExtract={({ id }) => String(id)}
      label="Especialidade/Serviço"
      list={[ANY, ...sort(inCity, (a, b) => orderAsc(a, b, 'descricao'))]}
      loading={table.isLoading}
      onChange={onChange}
      onRetry={table.error && table.reload}
      onVisibleChange={setOpen}
      search="descricao"
      valueFormat={({ descricao }) => descricao ?? ''}
      visible={isOpen}
    >
      <ItemFiltro
        disabled={disabled}
        label={chosen ?? 'Especialidade'}
        onPress={() => setOpen(true)}
        selected={Boolean(chosen)}
      />
    </Search>
  );
}
