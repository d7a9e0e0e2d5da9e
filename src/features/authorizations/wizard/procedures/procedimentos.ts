import { LayoutAnimation } from 'react-native';
import { say } from '@/core/say';
import type { Procedimento } from '../record';

export type Listed = Procedimento & { qtdeSolicitada: number };

const counted = (procedimento: Procedimento): Listed => ({
  ...procedimento,
  qtdeSolicitada: Number(procedimento.qtdeSolicitada) || 1,
});

/** The procedures of the guide, with the rules by which their list changes. */
export function procedimentosOf(
  received: Procedimento[] | undefined,
  setList: (next: Listed[]) => void,
) {
  const list = (received ?? []).map(counted);

  function rearrange(next: Listed[]) {
    LayoutAnimation.configureNext(LayoutAnimation.create(150, 'easeInEaseOut', 'opacity'));
    setList(next);
  }

  const replaced = (index: number, line: Listed) =>
    list.map((each, place) => (place === index ? line : each));

  // A line that could not be read is no procedure yet, whatever code was made out on it.
  const twinOf = ({ codigo }: Procedimento) =>
    list.find((line) => !line.erro && String(line.codigo) === String(codigo));

  function setQuantity(index: number, qtdeSolicitada: number) {
    const line = list[index];
    if (!line) return;
    const most = Number(line.qtdeMaxima);
    if (most > 0 && qtdeSolicitada > most && qtdeSolicitada > line.qtdeSolicitada)
      say('warning', 'Quantidade máxima do procedimento');
    else setList(replaced(index, { ...line, qtdeSolicitada }));
  }

  return {
    list,
    setQuantity,
    isListed: (procedimento: Procedimento) => twinOf(procedimento) !== undefined,
    /** At the top; one that is listed already is asked for once more. */
    add(procedimento: Procedimento) {
      const twin = twinOf(procedimento);
      if (twin) setQuantity(list.indexOf(twin), twin.qtdeSolicitada + 1);
      else rearrange([counted(procedimento), ...list]);
    },
    replace: (index: number, procedimento: Procedimento) =>
      rearrange(replaced(index, { ...counted(procedimento), lidoEm: list[index]?.lidoEm })),
    remove: (index: number) => rearrange(list.filter((_, place) => place !== index)),
  };
}
