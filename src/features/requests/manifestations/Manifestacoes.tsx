import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { nameOf } from '@/core/member';
import { useNavigation, useParams } from '@/core/navigation';
import { useCartaoUsuario, useUsuario } from '@/core/slices';
import { underHeadings } from '@/core/util/lists';
import { Button } from '@/ui/kit/Button';
import { DateHeading } from '@/ui/kit/DateHeading';
import { ListContent } from '@/ui/kit/ListContent';
import { SearchedFor } from '@/ui/kit/SearchedFor';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { space } from '@/ui/theme';
import { SearchedContacts } from '../contacts';
import { protocolos } from '../protocols/topics';
import { ManifestacaoItem } from './ManifestacaoItem';
import type { ManifestacaoRoutes } from './routes';
import { getManifestacoes, type Manifestacao } from './services';

/** The minute counts too: what came at another one stands under a heading of its own. */
const timeOf = ({ dataHoraContato }: Manifestacao) => dataHoraContato;

export function Manifestacoes() {
  const navigation = useNavigation<ManifestacaoRoutes>();
  const { filtro } = useParams<ManifestacaoRoutes, 'Manifestacoes'>();
  const [cartao, setCartao] = useState(useCartaoUsuario());
  const own = useUsuario()?.cartao;
  const numero = cartao?.numero ?? own;
  const list = useLoad(getManifestacoes, numero && [numero, filtro], { of: protocolos });
  const search = () => navigation.navigate('FiltroManifestacoes', { filtro });

  return (
    <ListContent
      above={
        <View style={styles.above}>
          <UserCardSelect onChange={setCartao} />
          {filtro ? (
            <SearchedFor
              onAgain={search}
              onClear={() => navigation.setParams({ filtro: undefined })}
            >
              <SearchedContacts {...filtro} />
            </SearchedFor>
          ) : (
            <Button label="Pesquisar Manifestações" onPress={search} type="green" />
          )}
        </View>
      }
      empty="Nenhuma informação encontrada"
      fixedBar
      list={{ ...list, data: list.data && underHeadings(list.data, timeOf) }}
      renderRow={({ item, isFirst }) => (
        <>
          {isFirst && <DateHeading date={item.dataHoraContato?.slice(0, 10)} />}
          <ManifestacaoItem
            manifestacao={item}
            onPress={() =>
              navigation.navigate('DetalhesManifestacao', {
                manifestacao: { ...item, usuario: nameOf(cartao) },
                beneficiario: numero,
              })
            }
          />
        </>
      )}
      rowKey={({ item }, index) => item.protocolo || index}
      title="Manifestações"
    />
  );
}

const styles = StyleSheet.create({ above: { gap: space.xs, marginBottom: space.s } });
