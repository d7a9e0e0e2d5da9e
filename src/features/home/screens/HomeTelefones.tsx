import { StyleSheet, View } from 'react-native';
import { formataTelefone } from '@/core/format';
import { useNavigation } from '@/core/navigation';
import { navigateToPage } from '@/core/navigation/pages';
import { say } from '@/core/say';
import type { Singular } from '@/core/session';
import { isGiven } from '@/core/util/contact';
import { links } from '@/platform/links';
import { colors as colorsV2 } from '@/ui/colorsV2';
import { svgIcons } from '@/ui/icons/svgIcons';
import { BoxItem } from '@/ui/kit/BoxItem';
import { Content } from '@/ui/kit/Content';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { useTelefonesContato } from '../useTelefonesContato';

type Telefone = NonNullable<Singular['telefonesSos']>[number];

/** The ways to reach the cooperative, the emergency numbers first. */
export function HomeTelefones() {
  const navigation = useNavigation();
  const { exibirSos, telefonesSos, exibirTelefonesContato, exibirContato } = useTelefonesContato();

  return (
    <Content title="Contato com a Corvia">
      {exibirSos && (
        <View style={styles.shortcuts}>
          {telefonesSos.map((telefone, index) => (
            <Shortcut key={String(index)} {...telefone} />
          ))}
        </View>
      )}
      {exibirTelefonesContato && (
        <BoxItem
          borderTop={exibirSos}
          onPress={() => navigateToPage(navigation, { page: 'TelefonesContato' })}
          titulo="Telefones de contato"
        />
      )}
      {exibirContato && (
        <BoxItem
          borderTop={exibirSos || exibirTelefonesContato}
          onPress={() => navigateToPage(navigation, { page: 'EntreEmContato' })}
          titulo="Envie uma mensagem"
        />
      )}
    </Content>
  );
}

function Shortcut({ titulo, telefone, tipo }: Telefone) {
  const Picture = tipo === 'SOS' ? svgIcons.IconSOSCorvia : svgIcons.IconCorviaFone;

  function call() {
    if (!isGiven(telefone)) return say('warning', 'Número não encontrado.');
    // Older iPhones take no blanks.
    return links
      .open(`tel:${telefone.replace(/\s/g, '')}`, 'text')
      .catch(() => say('error', `Não foi possível ligar. Disque ${formataTelefone(telefone)}`));
  }

  return (
    <Touchable accessibilityHint="Liga para este número" onPress={call} style={styles.shortcut}>
      <View style={styles.tile}>
        <Picture height={24} width={24} />
      </View>
      <Text look="note" style={styles.title}>
        {titulo}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  shortcuts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: space.m,
    justifyContent: 'space-evenly',
    marginBottom: space.m,
  },
  shortcut: { alignItems: 'center', width: 80 },
  tile: {
    alignItems: 'center',
    backgroundColor: colors.lightGray,
    borderColor: colorsV2.orange_40,
    borderRadius: 12,
    borderWidth: 1,
    height: 60,
    justifyContent: 'center',
    width: 60,
  },
  title: { marginTop: space.s, textAlign: 'center' },
});
