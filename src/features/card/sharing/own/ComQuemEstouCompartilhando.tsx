import { failure } from '@/core/http';
import { nameOf } from '@/core/member';
import type { PermissaoCartao } from '@/core/slices';
import { ModalEncerrarCompartilhamento, useEnding } from '@/ui/kit/ModalEncerrarCompartilhamento';
import { revoke, useFamilia } from '../acessoFamiliar';
import { BoxSubtitle } from '../components/BoxCompartilharCartao';
import { ItemCompartilhamento } from '../components/ItemCompartilhamento';
import { Row } from '../components/Row';
import { type Compartilhamento, excluirEstouCompartilhando } from '../services';

const end = async ({ idUsuario }: Compartilhamento) =>
  idUsuario == null ? failure() : excluirEstouCompartilhando(idUsuario);

export function ComQuemEstouCompartilhando({ items }: { items: Compartilhamento[] }) {
  const isSeen = useFamilia().familia.some(({ permitido }) => permitido) || items.length > 0;
  const [askToEnd, ending] = useEnding(end, { closesOnFailure: true });

  return (
    <>
      {isSeen && <BoxSubtitle text="Com quem estou compartilhando" />}
      <ComQuemEstouCompartilhandoDependentes />
      {items.map((item) => (
        <ItemCompartilhamento
          item={item}
          key={`${item.idUsuario} ${item.tokenAcesso}`}
          onPressExcluir={() => askToEnd(item)}
        />
      ))}
      <ModalEncerrarCompartilhamento {...ending} nome={nameOf} />
    </>
  );
}

function ComQuemEstouCompartilhandoDependentes() {
  const seeing = useFamilia().familia.filter(({ permitido }) => permitido);
  const [askToEnd, ending] = useEnding<PermissaoCartao>(revoke, { closesOnFailure: true });

  return (
    <>
      {seeing.map((each) => (
        <Row
          end={{ label: 'Encerrar compartilhamento', onPress: () => askToEnd(each) }}
          key={each.numero}
          title={nameOf(each)}
        />
      ))}
      <ModalEncerrarCompartilhamento {...ending} nome={nameOf} />
    </>
  );
}
