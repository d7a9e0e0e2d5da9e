import { usePagedList } from '@/core/hooks';
import { getPesquisaPrestadores, nomePrestador, type Prestador } from '@/features/directory';
import type { Cidade } from '@/forms/cities/cidades';
import { useComplaint } from '@/forms/useComplaint';
import { EmptyState } from '@/ui/kit/EmptyState';
import { ListContent } from '@/ui/kit/ListContent';
import type { FiltroLocal } from '../record';
import { StepIntro } from '../StepIntro';
import { StepsFooter } from '../StepsFooter';
import { useStep } from '../useStep';
import { ConfirmRestart } from './ConfirmRestart';
import { FiltroLocalRealizacao } from './FiltroLocalRealizacao';
import { ItemLocalRealizacao, LocalRealizacaoLoading } from './ItemLocalRealizacao';
import { bairrosOf, emptyTextOf, searchOf } from './search';
import { useCityChange } from './useCityChange';

/** At which provider the procedures will be done, for the units that want to know. */
export function FormLocalRealizacao() {
  const { dados, put, footer, handOn } = useStep('FormLocalRealizacao');
  const { localRealizacao: chosen } = dados;
  const complain = useComplaint();
  const filtro = dados.filtro ?? { cidade: dados.cidade };
  const { cidade } = filtro;

  const places = usePagedList(
    getPesquisaPrestadores,
    cidade?.ibge ? [searchOf(filtro, dados.cartao?.rede)] : undefined,
  );
  const hasFailed = Boolean(places.error) && !places.data?.length;

  // What was chosen may not be among what is found next.
  const narrow = (change: FiltroLocal) =>
    put({ localRealizacao: undefined, filtro: { ...filtro, ...change } });

  const move = useCityChange(dados.singular, (next) =>
    narrow({ cidade: next, especialidade: undefined }),
  );

  function changeCity(next: Cidade) {
    put({ localRealizacao: undefined });
    if (next.ibge !== cidade?.ibge) void move.check(next);
  }

  const isChosen = (place: Prestador) => (place.id ? place.id === chosen?.id : place === chosen);

  function choose(place: Prestador) {
    complain();
    put({ localRealizacao: isChosen(place) ? undefined : place });
  }

  function next() {
    if (chosen) handOn({ cidade });
    else complain('Selecione um local para realização');
  }

  const isMoving = move.isChecking || move.elsewhere !== undefined;

  return (
    <>
      <ListContent
        above={
          !hasFailed && (
            <>
              <StepIntro text="Informe o local onde o procedimento será realizado" />
              <FiltroLocalRealizacao
                cartao={dados.cartao}
                disabled={places.isLoading || isMoving}
                filtro={filtro}
                onChange={narrow}
                onChangeCidade={changeCity}
              />
            </>
          )
        }
        empty={<EmptyState text={emptyTextOf(filtro)} title="Nenhum local encontrado" />}
        footer={!hasFailed && <StepsFooter {...footer} disabled={!chosen} onPress={next} />}
        list={isMoving ? { ...places, data: undefined, isLoading: true } : places}
        renderRow={(place) => (
          <ItemLocalRealizacao
            bairros={bairrosOf(place, cidade?.ibge)}
            nome={nomePrestador(place)}
            onPress={() => choose(place)}
            selected={isChosen(place)}
          />
        )}
        rowKey={({ id }, index) => `${id} ${index}`}
        skeleton={<LocalRealizacaoLoading />}
        title="Local de realização"
      />
      <ConfirmRestart cidade={move.elsewhere} onHide={move.dismiss} />
    </>
  );
}
