import { useEffect, useReducer, useState } from 'react';
import { View } from 'react-native';
import { type Routes, useParams } from '@/core/navigation';
import { urlServicoExterno } from '@/core/util/externalService';
import { appEvents } from '@/platform/appEvents';
import { keepsAllButWhatsApp, openOutside } from '@/platform/openOutside';
import { WebPage } from '@/platform/webPage';
import { EmptyState } from '@/ui/kit/EmptyState';
import { Header } from '@/ui/kit/Header';
import { SiteView } from '@/ui/kit/SiteView';
import { useClose } from '@/ui/kit/useGoBack';
import { Page } from '@/ui/styleGuide';
import { useServicosExternos } from '../grid/servicoExterno';

const FAILURE = {
  showButtonSuporte: false,
  text: 'A página não respondeu. Verifique sua conexão e tente novamente',
};

/** A page of the cooperative's choice inside the app. */
export function ServicoExterno() {
  const { id: ownId, params, servico: given } = useParams<Routes, 'ServicoExterno'>();
  const { findServicoExternoById } = useServicosExternos();
  // Each cooperative numbers its own services: another city's may bear the id of one of the member's.
  const servico = given ?? findServicoExternoById(ownId ?? params?.id);
  const [visit, reload] = useReducer((count: number) => count + 1, 0);

  return (
    <View style={Page}>
      <Header
        label={servico?.titulo}
        rightIcon={
          servico?.recarregamentoDisponivel ? { name: 'refresh', onPress: reload } : undefined
        }
        type="arrow"
      />
      {servico?.url ? (
        <Site key={`${visit} ${servico.url}`} reload={reload} url={servico.url} />
      ) : (
        <EmptyState text="Este serviço não está mais disponível" title="Serviço não encontrado" />
      )}
    </View>
  );
}

/** One visit: the next one has an address of its own. */
function Site({ url, reload }: { url: string; reload: () => void }) {
  const address = useAddress(url);
  const close = useClose();
  return (
    <SiteView failure={FAILURE} reload={reload}>
      {(events) =>
        address && (
          <WebPage
            {...events}
            mayLoad={keepsAllButWhatsApp}
            onMessage={openOutside}
            onOutside={close}
            source={{ address }}
          />
        )
      }
    </SiteView>
  );
}

/** The address with the member's data of this moment; nothing until they are at hand. */
function useAddress(url: string) {
  const [address, setAddress] = useState<string>();

  useEffect(() => {
    let isWanted = true;
    const cancel = appEvents.whenIdle(async () => {
      const filled = await urlServicoExterno(url);
      if (isWanted) setAddress(filled);
    });
    return () => {
      isWanted = false;
      cancel();
    };
  }, [url]);

  return address;
}
