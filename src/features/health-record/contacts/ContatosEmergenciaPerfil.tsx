/*
 * Lists the emergency contacts in a strip that scrolls sideways, with the tile for adding one at
 * its end. The load is bound to the contatosEmergencia topic, which the services for adding,
 * changing and removing name as what they change, so the strip is renewed after them.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useLoad } from '@/core/hooks';
import { LoadContent } from '@/ui/kit/LoadContent';
import { colors, space } from '@/ui/theme';
import { AdicionarContato } from './AdicionarContato';
import { ContatoItem } from './ContatoItem';
import { buscarContatosEmergencia } from './services';
import { contatosEmergencia } from './topics';

/** The people to call in an emergency. */
export function ContatosEmergenciaPerfil() {
  const contatos = useLoad(buscarContatosEmergencia, [], {
    of: contatosEmergencia,
    isShared: true,
  });

  // The tile for adding stands outside the map, so it doesn't depend on there being contacts.
  return (
    <LoadContent load={contatos} padding={false} title="Contatos de emergência">
      {(list) => (
        <ScrollView contentContainerStyle={styles.list} horizontal style={styles.panel}>
          {list.map((contato) => (
            <ContatoItem contato={contato} key={contato.id} />
          ))}
          <AdicionarContato />
        </ScrollView>
      )}
    </LoadContent>
  );
}

const styles = StyleSheet.create({
  panel: { backgroundColor: colors.lightGray4, flexGrow: 0 },
  list: { gap: space.s, padding: space.m },
});
