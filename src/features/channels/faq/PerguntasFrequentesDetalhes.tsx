import { StyleSheet } from 'react-native';
import { usePress } from '@/core/hooks';
import { useNavigation, useParams, useRouteTest } from '@/core/navigation';
import { convertAndNavigateToPage, hasPage } from '@/core/navigation/pages';
import { openDocument } from '@/core/util/open';
import { Icon } from '@/ui/icons/Icon';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { HTML } from '@/ui/kit/HTML';
import { Loading } from '@/ui/kit/Loading';
import { Touchable } from '@/ui/kit/Touchable';
import { TOUCH_SIZE } from '@/ui/kit/touchSize';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import type { PerguntasFrequentesRoutes } from './routes';
import { getAnexo } from './services';

export function PerguntasFrequentesDetalhes() {
  const navigation = useNavigation();
  const { pergunta } = useParams<PerguntasFrequentesRoutes, 'PerguntasFrequentesDetalhes'>();
  const { tema, descricao, anexo, funcionalidade, funcionalidadeDescricao } = pergunta;
  const leadsOn = hasPage(funcionalidade, useRouteTest());

  return (
    <Content contentContainerStyle={styles.page} title="Perguntas Frequentes">
      <Text accessibilityRole="header" look="title">
        {tema}
      </Text>
      {descricao ? <HTML source={{ html: descricao }} tagPWithMargin /> : null}
      {anexo ? <Anexo file={anexo} /> : null}
      {leadsOn && (
        <Button
          label={funcionalidadeDescricao || 'Acessar'}
          onPress={() => convertAndNavigateToPage(navigation, funcionalidade)}
          type="lightGreen"
        />
      )}
    </Content>
  );
}

const SEE_FILE = 'Ver anexo';

function Anexo({ file }: { file: string }) {
  const [download, isBusy] = usePress(getAnexo, { done: (bytes) => openDocument(file, bytes) });

  return (
    <Touchable
      accessibilityLabel={SEE_FILE}
      aria-busy={isBusy}
      onPress={() => download(file)}
      style={styles.file}
    >
      <Icon color={colors.green} name="attachment" size={18} />
      <Text color={colors.green} look="strong">
        {SEE_FILE}
      </Text>
      {isBusy && <Loading color={colors.green} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.m },
  file: { ...row, alignSelf: 'flex-start', gap: space.s, minHeight: TOUCH_SIZE },
});
