import { StyleSheet, View } from 'react-native';
import { formatDate, textToLowerFormatter } from '@/core/format';
import { usePress } from '@/core/hooks';
import { Icon } from '@/ui/icons/Icon';
import { ListItem } from '@/ui/kit/ListItem';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { dayOf } from './days';
import { getLaudo, type Laudo, type ResDadoClinico } from './services';

interface ExameItemProps {
  exame: ResDadoClinico;
  /** Of its day, whose heading it bears. */
  isFirst: boolean;
  /** Its result has come: perhaps when the row has long left the screen. */
  onLaudo: (laudo: Laudo, nome: string) => unknown;
}

export function ExameItem({ exame, isFirst, onLaudo }: ExameItemProps) {
  const { data, medicoPrescritor, entidadeExecutora, linkDownload } = exame;
  const nome = exame.exame || 'Exame';
  const [download, isBusy] = usePress(getLaudo, {
    taken: (laudo) => onLaudo(laudo, nome),
  });
  const action = isBusy ? 'Baixando...' : 'Baixar Resultado';
  const color = linkDownload ? colors.green : colors.grayLight;

  return (
    <>
      {isFirst && (
        <Text accessibilityRole="header" look="heading" style={styles.day}>
          {textToLowerFormatter(formatDate(dayOf(data), 'ddd - DD MMM YYYY')) ||
            data ||
            'Data não informada'}
        </Text>
      )}
      <ListItem
        disabled={!linkDownload}
        onPress={linkDownload ? () => download(linkDownload) : undefined}
      >
        <View style={flex}>
          <Text look="label">{nome}</Text>
          {medicoPrescritor ? <Text look="detail">Médico: {medicoPrescritor}</Text> : null}
          {entidadeExecutora ? <Text look="detail">Local: {entidadeExecutora}</Text> : null}
          <View
            accessibilityLabel={action}
            aria-busy={isBusy}
            aria-hidden={!linkDownload}
            style={styles.download}
          >
            <Icon color={color} name="download-file" size={18} />
            <Text color={color} look="detail">
              {action}
            </Text>
          </View>
        </View>
      </ListItem>
    </>
  );
}

const styles = StyleSheet.create({
  day: { marginVertical: space.s },
  download: {
    ...row,
    borderColor: colors.menuBorderGray,
    borderTopWidth: StyleSheet.hairlineWidth,
    gap: space.s,
    marginTop: space.s,
    paddingTop: space.s,
  },
});
