import { useLoad, usePress } from '@/core/hooks';
import { failure, success } from '@/core/http';
import { type Coordinates, position } from '@/platform/position';

const NOT_FOUND = 'Não foi possível obter sua localização. Verifique os ajustes do celular.';

const locate = () =>
  position.current({ recent: true }).then(success<Coordinates>, () => failure(NOT_FOUND));

/** A refusal is an answer too. */
const locateOnce = async () => success(await locate());

/** Where the member is. Unlike `useHere`, it tells a refusal from a wait, and asks again. */
export function useLocalizacao() {
  const { data, update } = useLoad(locateOnce, [], { onlyAges: true });
  const [ask, isAsking] = usePress(locate, { taken: (here) => update(() => success(here)) });

  return {
    here: data?.ok ? data.data : undefined,
    isReady: data !== undefined,
    isRefused: data?.ok === false,
    ask,
    isAsking,
  };
}

export type Localizacao = ReturnType<typeof useLocalizacao>;
