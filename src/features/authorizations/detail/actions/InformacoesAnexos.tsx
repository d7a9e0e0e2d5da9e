import { ScrollView, StyleSheet } from 'react-native';
import { usePress } from '@/core/hooks';
import { openDocument } from '@/core/util/open';
import { safeName } from '@/platform/fileNames';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { borderWithRadius, colors, space } from '@/ui/theme';
import type { Solicitacao } from '../../records';
import { getAnexo } from '../../releases/services';

/** The documents that the cooperative made available. */
export const InformacoesAnexos = ({ solicitacao }: { solicitacao: Solicitacao }) => (
  <ScrollView contentContainerStyle={styles.tiles} horizontal style={styles.strip}>
    {solicitacao.anexos?.map((anexo) => (
      <Anexo anexo={anexo} key={anexo} />
    ))}
  </ScrollView>
);

function Anexo({ anexo }: { anexo: string }) {
  const name = safeName(anexo.slice(anexo.lastIndexOf('=') + 1));
  const [download, isBusy] = usePress(getAnexo, {
    done: (bytes) => openDocument(name.replace(/\s/g, '-'), bytes),
  });

  const text = isBusy ? 'Baixando...' : name;
  return (
    <Touchable
      accessibilityLabel={text}
      aria-busy={isBusy}
      onPress={() => download(anexo)}
      style={styles.tile}
    >
      <Icon color={colors.darkRed} name="file-pdf-box" size={36} />
      <Text look="footnote" numberOfLines={3} style={styles.name}>
        {text}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  strip: { marginHorizontal: -space.m, marginTop: space.s },
  tiles: { gap: space.s, paddingHorizontal: space.m },
  tile: {
    ...borderWithRadius,
    alignItems: 'center',
    borderColor: colors.menuBorderGray,
    gap: space.xs,
    padding: space.s,
    width: 136,
  },
  name: { textAlign: 'center' },
});
