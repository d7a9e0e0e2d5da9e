import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/format';
import { useLoad } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { useCartaoUsuario } from '@/core/slices';
import { underHeadings } from '@/core/util/lists';
import { DateHeading } from '@/ui/kit/DateHeading';
import { ListContent } from '@/ui/kit/ListContent';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { space } from '@/ui/theme';
import { BuscarProtocolos } from './BuscarProtocolos';
import { ProtocoloItem } from './ProtocoloItem';
import type { Protocolo } from './records';
import type { ProtocoloRoutes } from './routes';
import { getProtocolos } from './services';
import { protocolos } from './topics';

const dayOf = ({ dataHoraContato }: Protocolo) => formatDate(dataHoraContato, 'DD/MM/YYYY');

/** The contacts of one card, by days. */
export function Protocolos() {
  const navigation = useNavigation<ProtocoloRoutes>();
  const { filtro } = useParams<ProtocoloRoutes, 'Protocolos'>();
  const [cartao, setCartao] = useState(useCartaoUsuario());
  const numero = cartao?.numero ?? '';
  const list = useLoad(getProtocolos, numero && [numero, filtro], { of: protocolos });

  return (
    <ListContent
      above={
        <View style={styles.above}>
          <UserCardSelect onChange={setCartao} />
          <BuscarProtocolos filtro={filtro} />
        </View>
      }
      empty={null}
      fixedBar
      list={{ ...list, data: list.data && underHeadings(list.data, dayOf) }}
      renderRow={({ item, isFirst }) => (
        <>
          {isFirst && <DateHeading date={dayOf(item)} />}
          <ProtocoloItem
            onPress={() =>
              navigation.navigate('DetalhesProtocolo', { dataValue: item, cartao: numero })
            }
            protocolo={item}
          />
        </>
      )}
      rowKey={({ item }, index) => item.protocolo || index}
      title="PROTOCOLOS"
    />
  );
}

const styles = StyleSheet.create({ above: { gap: space.xs, marginBottom: space.s } });
