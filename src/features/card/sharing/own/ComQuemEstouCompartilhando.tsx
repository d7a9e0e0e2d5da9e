import { capitalizeFirstLetterOfWords } from '@/core/format';
import { failure } from '@/core/http';
import { revogar, useFamilia } from '../acessoFamiliar';
import { recarregar } from '../changes';
import { SubtituloBox } from '../components/BoxCompartilharCartao';
import { ItemCompartilhamento } from '../components/ItemCompartilhamento';
import { Linha } from '../components/Linha';
import {
  ModalEncerrarCompartilhamento,
  useEncerrar,
} from '../components/ModalEncerrarCompartilhamento';
import { type Compartilhamento, excluirEstouCompartilhando } from '../services';

const encerrar = async ({ idUsuario }: Compartilhamento) =>
  idUsuario == null ? failure() : excluirEstouCompartilhando(idUsuario);

export function ComQuemEstouCompartilhando({ items }: { items: Compartilhamento[] }) {
  const isSeen = useFamilia().familia.some(({ permitido }) => permitido) || items.length > 0;
  const [askToEnd, ending] = useEncerrar(encerrar, { onEnded: recarregar, closesOnFailure: true });

  return (
    <>
      {isSeen && <SubtituloBox text="Com quem estou compartilhando" />}
      <ComQuemEstouCompartilhandoDependentes />
      {items.map((item) => (
        <ItemCompartilhamento
          item={item}
          key={`${item.idUsuario} ${item.tokenAcesso}`}
          onPressExcluir={() => askToEnd(item)}
        />
      ))}
      <ModalEncerrarCompartilhamento {...ending} />
    </>
  );
}

function ComQuemEstouCompartilhandoDependentes() {
  const seeing = useFamilia().familia.filter(({ permitido }) => permitido);
  const [askToEnd, ending] = useEncerrar(revogar, { closesOnFailure: true });

  return (
    <>
      {seeing.map((each) => (
        <Linha
          end={{ label: 'Encerrar compartilhamento', onPress: () => askToEnd(each) }}
          key={each.numero}
          titulo={capitalizeFirstLetterOfWords(each.nome)}
        />
      ))}
      <ModalEncerrarCompartilhamento {...ending} />
    </>
  );
}
