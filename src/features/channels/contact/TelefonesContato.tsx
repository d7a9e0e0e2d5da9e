import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { isGiven } from '@/core/util/contact';
import { ContactRow, dial } from '@/features/directory/address';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { ListContent } from '@/ui/kit/ListContent';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { OTHER_REGION, useIsOwn, useOwner } from '../region';
import { getTelefonesAqui, type TelefoneContato } from './services';

/** Whom to call, for where the member is. */
export function TelefonesContato() {
  const isOwn = useIsOwn();
  const list = useLoad(getTelefonesAqui, useOwner());
  const isAway = list.data && !list.data.every(isOwn);

  return (
    <ListContent
      above={
        isAway && (
          <HelperMessage color={colors.orange} icon="file-text">
            <Text look="detail">{OTHER_REGION}</Text>
          </HelperMessage>
        )
      }
      fixedBar
      list={list}
      renderRow={(entry) => <Telefones {...entry} />}
      rowKey={(_, index) => index}
      title="CONTATO"
    />
  );
}

function Telefones({ titulo, subtitulo, telefone1, telefone2 }: TelefoneContato) {
  return (
    <View style={styles.entry}>
      <Text look="heading">{titulo}</Text>
      {subtitulo ? <Text look="caption">{subtitulo}</Text> : null}
      {[telefone1, telefone2].map((telefone) =>
        isGiven(telefone) ? (
          <ContactRow
            action="Ligar"
            icon="phone-alt"
            key={telefone}
            label={telefone}
            noSeparator
            onPress={() => dial(telefone, null)}
          />
        ) : null,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { paddingVertical: space.s, borderBottomWidth: 1, borderColor: colors.lightGray2 },
});
