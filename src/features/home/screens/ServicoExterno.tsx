import { useEffect, useReducer, useState } from 'react';
import { View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { type Routes, useParams } from '@/core/navigation';
import { urlServicoExterno } from '@/core/util/externalService';
import { appEvents } from '@/platform/appEvents';
import { keepsAllButWhatsApp, openOutside } from '@/platform/openOutside';
import { WebPage } from '@/platform/webPage';
import { EmptyState } from '@/ui/kit/EmptyState';
import { ErrorState } from '@/ui/kit/ErrorState';
import { Header } from '@/ui/kit/Header';
import { Loading } from '@/ui/kit/Loading';
import { Page } from '@/ui/styleGuide';
import { colors, flex } from '@/ui/theme';
import { useServicosExternos } from '../grid/servicoExterno';

const FAILED = 'A página não respondeu. Verifique sua conexão e tente novamente';

/** A page of the cooperative's choice inside the app. */
export function ServicoExterno() {
  const { id: ownId, params, servico: given } = useParams<Routes['ServicoExterno']>();
  const { findServicoExternoById } = useServicosExternos();
  // Each cooperative numbers its own services: another city's may bear the id of one of the member's.
  const servico = given ?? findServicoExternoById(ownId ?? params?.id);
  const [address, load] = useAddress(servico?.url);
  const [hasFailed, setFailed] = useState(false);

  const reload = () => {
    setFailed(false);
    load();
  };

  return (
    <View style={Page}>
      <Header
        label={servico?.titulo}
        rightIcon={
          servico?.recarregamentoDisponivel ? { name: 'refresh', onPress: reload } : undefined
        }
        type="arrow"
      />
      {hasFailed ? (
        <ErrorState onPressRefresh={reload} showButtonSuporte={false} text={FAILED} />
      ) : address ? (
        <Animated.View entering={FadeIn} style={flex}>
          <WebPage
            mayLoad={keepsAllButWhatsApp}
            onError={() => setFailed(true)}
            onMessage={openOutside}
            source={{ address }}
          />
        </Animated.View>
      ) : servico?.url ? (
        <Loading color={colors.mediumGray} style={flex} />
      ) : (
        <EmptyState text="Este serviço não está mais disponível" title="Serviço não encontrado" />
      )}
    </View>
  );
}

/** The address with the member's data of this moment; nothing until they are at hand. */
function useAddress(url: string | undefined) {
  const [address, setAddress] = useState<string>();
  const [visit, reload] = useReducer((count: number) => count + 1, 0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each visit builds it anew
  useEffect(() => {
    setAddress(undefined);
    if (!url) return;
    let isWanted = true;
    const cancel = appEvents.whenIdle(async () => {
      const filled = await urlServicoExterno(url);
      if (isWanted) setAddress(filled);
    });
    return () => {
      isWanted = false;
      cancel();
    };
  }, [url, visit]);

  return [address, reload] as const;
}
