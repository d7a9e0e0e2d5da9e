/*
 * Lists the registration records with a card for each person, and takes a tap either to the screen
 * of the request or to the data themselves. `showsRequest` decides both that route and whether the
 * state of the request stands with the card, so the two agree. The rows come from
 * `getBeneficiarios` under the `cadastros` topic, which the services that change a record name
 * too.
 */
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { nameOf } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { ListContent } from '@/ui/kit/ListContent';
import { UserCard } from '@/ui/kit/UserCard';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { CapsuleSituacao } from '../CapsuleSituacao';
import type { DadosCadastro } from '../records';
import type { AlteracaoCadastralRoutes } from '../routes';
import { getBeneficiarios } from '../services';
import { showsRequest, useIsExamined, useOpenData } from '../situacao';
import { cadastros } from '../topics';

/** The family's registration data, each with the state of its latest change. */
export function AlteracaoCadastral() {
  const navigation = useNavigation<AlteracaoCadastralRoutes>();
  const isExamined = useIsExamined();
  const openData = useOpenData();
  // The cooperative decides at any time.
  const list = useLoad(getBeneficiarios, [], { of: cadastros, isShared: true });

  function open(item: DadosCadastro) {
    // The whole record travels as the route's param, so the next screen starts from what the list
    // held at the tap.
    if (showsRequest(item, isExamined)) navigation.navigate('DetalheSolicitacao', { item });
    else openData(item);
  }

  // The index in `rowKey` keeps keys distinct where a card number is missing or comes twice: two
  // rows without one get "undefined-0" and "undefined-1".
  return (
    <ListContent
      empty={null}
      list={list}
      renderRow={(item) => (
        <UserCard
          after={showsRequest(item, isExamined) && <Request situacao={item.situacao} />}
          cardNumber={item.numero}
          dependent={item.titular ? 'Titular' : 'Dependente'}
          name={nameOf(item)}
          onPress={() => open(item)}
          type="default"
        />
      )}
      rowKey={({ numero }, index) => `${numero}-${index}`}
      title="Cadastro"
    />
  );
}

const Request = ({ situacao }: Pick<DadosCadastro, 'situacao'>) => (
  <View style={styles.request}>
    <Text look="detail" style={styles.label}>
      Solicitação de alteração cadastral
    </Text>
    <CapsuleSituacao situacao={situacao} />
  </View>
);

/**
 * On a narrow screen the capsule wraps below the label.
 */
const styles = StyleSheet.create({
  request: {
    alignItems: 'center',
    columnGap: space.s,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    paddingHorizontal: space.s,
  },
  label: { flexShrink: 1 },
});
