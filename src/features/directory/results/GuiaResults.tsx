import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePagedList } from '@/core/hooks';
import { success } from '@/core/http';
import { useUsuario } from '@/core/slices';
import { Link } from '@/ui/kit/Link';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { ModalEventoGuia } from '../home/ModalEventoGuia';
import { getPrestadoresGuiaLiberada } from '../services';
import { GuiaMedicoLista } from './GuiaMedicoLista';
import { NoProviders } from './NoProviders';
import { UnderMap } from './UnderMap';
import { useFavoritos } from './useFavoritos';
import { useLocalizacao } from './useLocalizacao';

const LINK = { color: colors.darkGreen, size: 14 };

async function loadPrestadores(cartao: string, evento: string, page: number) {
  const outcome = await getPrestadoresGuiaLiberada(cartao, evento, page);
  return outcome.ok ? success(outcome.data.prestadores ?? []) : outcome;
}

/** Who can perform a released guide. */
export function GuiaResults({ first }: { first: string }) {
  const [evento, setEvento] = useState(first);
  const [isAsking, setAsking] = useState(false);
  const cartao = useUsuario()?.cartao ?? '';
  const localizacao = useLocalizacao();
  useFavoritos({ quiet: true });

  const found = usePagedList(loadPrestadores, localizacao.isReady && [cartao, evento]);

  return (
    <>
      <View style={styles.note}>
        <Text look="detail" style={flex}>{`Código pesquisado: ${evento}`}</Text>
        <Link config={LINK} label="alterar" onPress={() => setAsking(true)} />
      </View>
      <UnderMap isLocated={Boolean(localizacao.here)} list={found}>
        <GuiaMedicoLista empty={<NoProviders />} list={found} localizacao={localizacao} />
      </UnderMap>
      <ModalEventoGuia
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        onSubmit={(values) => setEvento(values.evento)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  note: {
    ...row,
    gap: space.m,
    paddingHorizontal: space.m,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: colors.lightGray2,
  },
});
