/*
 * Lists the released guides of the card chosen on the screen before and sends the pressed one on
 * to be simulated. The card and `custo` come in as parameters and go out again unchanged, so that
 * the result is reckoned for the same person. The line naming that person appears only once there
 * are guides, which keeps it off the empty and failed screens.
 */
import { StyleSheet, View } from 'react-native';
import { capitalizeFirstLetterOfWords, formatDate } from '@/core/format';
import { useLoad } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { guias } from '@/features/authorizations';
import { Icon } from '@/ui/icons/Icon';
import { ListContent } from '@/ui/kit/ListContent';
import { ListItem } from '@/ui/kit/ListItem';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { ForWhom } from '../procedures/parts';
import { Waiting } from './parts';
import type { SimulacaoRoutes } from './routes';
import { type GuiaLiberada, getGuiasLiberadas } from './services';
import { GUIAS_TITLE } from './texts';

export function GuiasLiberadas() {
  const navigation = useNavigation<SimulacaoRoutes>();
  const { user, custo } = useParams<SimulacaoRoutes, 'GuiasLiberadasSimularCoparticipacao'>();
  // The request depends on the card's number alone. Rows are keyed by position, since a guide may
  // have no number to serve as a key.
  const released = useLoad(getGuiasLiberadas, [user.numero], { of: guias });

  return (
    <ListContent
      above={
        Boolean(released.data?.length) && (
          <View style={styles.above}>
            <ForWhom label="Guias liberadas para:" user={user} />
          </View>
        )
      }
      empty="Você não possui guias liberadas"
      fixedBar
      list={released}
      renderRow={(guia) => (
        <Guia
          guia={guia}
          onPress={() => navigation.navigate('DetalhesSimulacao', { user, custo, guia })}
        />
      )}
      rowKey={(_, index) => index}
      skeleton={<Waiting />}
      title={GUIAS_TITLE}
    />
  );
}

/**
 * Any other letter, or none, finds no title and the name stands alone: M with PAULO LIMA reads Dr.
 * Paulo Lima, no letter with ALEX SÁ reads Alex Sá.
 */
const TITLES: Partial<Record<string, string>> = { M: 'Dr. ', F: 'Dra. ' };

/**
 * Fields may be missing: number and date then show a dash, and the line for the requester is left
 * out.
 */
function Guia({ guia, onPress }: { guia: GuiaLiberada; onPress: () => void }) {
  const { autorizacao, ultimaAtualizacao, solicitante } = guia;

  return (
    <ListItem onPress={onPress}>
      <View style={styles.lines}>
        <Text look="strong">Autorização: {autorizacao || ' -'}</Text>
        <Text look="detail">
          Data da solicitação: {formatDate(ultimaAtualizacao, 'DD/MM/YYYY') || ' -'}
        </Text>
        {solicitante?.nome ? (
          <Text look="detail">
            {TITLES[solicitante.sexo ?? '']}
            {capitalizeFirstLetterOfWords(solicitante.nome)}
          </Text>
        ) : null}
      </View>
      <Icon color={colors.grayLight} name="chevron-right" size={12} />
    </ListItem>
  );
}

const styles = StyleSheet.create({
  above: { marginBottom: space.m },
  lines: { flex: 1, gap: space.xs, marginRight: space.s },
});
