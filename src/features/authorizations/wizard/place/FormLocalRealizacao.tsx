import { useState } from 'react';
import { usePagedByKey } from '@/core/hooks';
import { say } from '@/core/say';
import { getPesquisaPrestadores, nomePrestador } from '@/features/directory';
import type { Cidade } from '@/forms/cities/cidades';
import { EmptyState } from '@/ui/kit/EmptyState';
import { ListContent } from '@/ui/kit/ListContent';
import type { FiltroLocal } from '../record';
import { StepIntro } from '../StepIntro';
import { StepsFooter } from '../StepsFooter';
import { useStep } from '../useStep';
import { ConfirmRecomecar } from './ConfirmRecomecar';
import { FiltroLocalRealizacao } from './FiltroLocalRealizacao';
import { ItemLocalRealizacao, LocalRealizacaoLoading } from './ItemLocalRealizacao';
import { bairrosOf, emptyTextOf, searchOf } from './search';
import { useCityChange } from './useCityChange';

/** At which provider the procedures will be done, for the units that want to know. */
export function FormLocalRealizacao() {
  const { dados, footer, handOn } = useStep('FormLocalRealizacao');
  const [filtro, setFiltro] = useState<FiltroLocal>(dados.filtro ?? { cidade: dados.cidade });
  const [chosen, setChosen] = useState(dados.localRealizacao);
  const { cidade } = filtro;

  const search = searchOf(filtro, dados.cartao?.rede);
  const places = usePagedByKey(cidade?.ibge ? JSON.stringify(search) : undefined, (page) =>
    getPesquisaPrestadores(search, page),
  );
  const hasFailed = Boolean(places.error) && !places.data?.length;

  // What was chosen may not be among what is found next.
  function narrow(change: FiltroLocal) {
    setChosen(undefined);
    setFiltro({ ...filtro, ...change });
  }

  const move = useCityChange(dados.singular, (next) =>
    narrow({ cidade: next, especialidade: undefined }),
  );

  function changeCity(next: Cidade) {
    setChosen(undefined);
    if (next.ibge !== cidade?.ibge) void move.check(next);
  }

  function next() {
    if (chosen) handOn({ localRealizacao: chosen, cidade, filtro });
    else say('error', 'Selecione um local para realização');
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
                disabled={places.isLoading || isMoving}
                filtro={filtro}
                onChange={narrow}
                onChangeCidade={changeCity}
                plano={dados.cartao?.rede}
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
            onPress={() => setChosen(place.id === chosen?.id ? undefined : place)}
            selected={place.id === chosen?.id}
          />
        )}
        rowKey={({ id }, index) => `${id} ${index}`}
        skeleton={<LocalRealizacaoLoading />}
        title="Local de realização"
      />
      <ConfirmRecomecar cidade={move.elsewhere} dados={dados} onHide={move.dismiss} />
    </>
  );
}
