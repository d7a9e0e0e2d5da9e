import { StyleSheet } from 'react-native';
import { useParams } from '@/core/navigation';
import { share } from '@/features/directory/address';
import { Button } from '@/ui/kit/Button';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { Linhas, Pagina, Par, ParaQuem } from '../procedures/parts';
import type { CarenciaRoutes } from './routes';
import { endDay, lookupDay, sharedText } from './texts';

const SUBJECT = 'Consultar Carência';

export function ResultadoBuscaCarencia() {
  const { carencia, user } = useParams<CarenciaRoutes['ResultadoBuscaCarencia']>();

  return (
    <Pagina title="CONSULTAR CARÊNCIA">
      <ParaQuem user={user} />
      <Linhas>
        <Par value={carencia.evento}>
          <Text>Código: {carencia.evento ? '' : ' - '}</Text>
        </Par>
        <Text>{carencia.descricao}</Text>
        <Par value={endDay(carencia)}>
          <Text>Data fim da carência:</Text>
        </Par>
        <Par value={lookupDay(carencia)}>
          <Text>Data da consulta:</Text>
        </Par>
      </Linhas>
      <Button
        label="COMPARTILHAR"
        onPress={() => share({ title: SUBJECT, subject: SUBJECT, message: sharedText(carencia) })}
        style={styles.share}
        type="transparentGreen"
      />
    </Pagina>
  );
}

const styles = StyleSheet.create({ share: { alignSelf: 'center', paddingHorizontal: space.xl } });
