import { useNavigation } from '@/core/navigation';
import { Button } from '@/ui/kit/Button';
import { Fact } from '@/ui/kit/Fact';
import { SearchedFor } from '@/ui/kit/SearchedFor';
import { SearchedContacts } from '../contacts';
import type { FiltroProtocolo, ProtocoloRoutes } from './routes';

/** The search that the list answers, or the way to one. */
export function BuscarProtocolos({ filtro = {} }: { filtro?: FiltroProtocolo }) {
  const navigation = useNavigation<ProtocoloRoutes>();
  const search = () => navigation.navigate('FiltroBuscarProtocolos', { filtro });

  if (Object.keys(filtro).length === 0)
    return <Button label="PESQUISAR PROTOCOLOS" onPress={search} type="green" />;

  return (
    <SearchedFor
      onAgain={search}
      onClear={() => navigation.setParams({ filtro: undefined })}
      title="Você pesquisou por:"
    >
      <SearchedContacts {...filtro} />
      <Fact label="Tipo de protocolo" value={filtro.tipo?.descricao} />
      <Fact label="Motivo" value={filtro.motivo?.descricao} />
      <Fact label="Categoria" value={filtro.categoria?.descricao} />
    </SearchedFor>
  );
}
