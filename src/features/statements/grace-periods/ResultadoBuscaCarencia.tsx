/*
 * Shows when the grace period of one procedure ends and shares the same facts as a text. The page
 * requests nothing itself: the record and the card arrive as route parameters. Its days and those
 * of the shared message come from the same helpers, so the two agree.
 */
import { StyleSheet } from 'react-native';
import { useParams } from '@/core/navigation';
import { share } from '@/features/directory/address';
import { Button } from '@/ui/kit/Button';
import { HeaderPage } from '@/ui/kit/HeaderPage';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { ForWhom, Pair, Rows } from '../procedures/parts';
import type { CarenciaRoutes } from './routes';
import { endDay, lookupDay, sharedText } from './texts';

const SUBJECT = 'Consultar Carência';

/**
 * A code is shown as the value of its pair. Without one the label itself carries a dash, so the
 * line does not end at the colon.
 */
export function ResultadoBuscaCarencia() {
  const { carencia, user } = useParams<CarenciaRoutes, 'ResultadoBuscaCarencia'>();

  return (
    <HeaderPage title="CONSULTAR CARÊNCIA">
      <ForWhom user={user} />
      <Rows>
        <Pair value={carencia.evento}>
          <Text>Código: {carencia.evento ? '' : ' - '}</Text>
        </Pair>
        <Text>{carencia.descricao}</Text>
        <Pair value={endDay(carencia)}>
          <Text>Data fim da carência:</Text>
        </Pair>
        <Pair value={lookupDay(carencia)}>
          <Text>Data da consulta:</Text>
        </Pair>
      </Rows>
      <Button
        label="COMPARTILHAR"
        onPress={() => share({ title: SUBJECT, subject: SUBJECT, message: sharedText(carencia) })}
        style={styles.share}
        type="transparentGreen"
      />
    </HeaderPage>
  );
}

const styles = StyleSheet.create({ share: { alignSelf: 'center', paddingHorizontal: space.xl } });
