import { useState } from 'react';
import { useLoad } from '@/core/hooks';
import { useAppSelector } from '@/core/store';
import { type Especialidade, fetchEspecialidades, getEspecialidades } from '@/features/directory';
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
  const table = useAppSelector(({ guiaMedico }) => guiaMedico.especialidades);
  const renewal = useLoad(fetchEspecialidades, ibge ? [] : undefined);
  const { data: offered } = useLoad(
    getEspecialidades,
    ibge ? [{ codigoIbge: ibge, tipoPrestador: TIPOS_PRESTADOR }, QUIET] : undefined,
  );
  const inCity = table.filter(({ id }) => offered?.includes(id));
  const chosen = value?.id ? value.descricao : undefined;
  // A condition that narrows the list is always in sight, and can be taken back.
  if (!offered?.length && !chosen) return null;

  return (
    <Search<Especialidade>
      keyExtract={({ id }) => String(id)}
      label="Especialidade/Serviço"
      list={[ANY, ...inCity]}
      loading={renewal.isLoading && table.length === 0}
      onChange={onChange}
      onRetry={renewal.error && renewal.reload}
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
