import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { useLoggedIn } from '@/core/session';
import { useSingular } from '@/core/slices';
import { AvaliarModal } from '@/features/review';
import { CircleButton } from '@/ui/kit/CircleButton';
import { Content } from '@/ui/kit/Content';
import { NumeroANSView } from '@/ui/kit/NumeroANSView';
import { colors, space } from '@/ui/theme';
import type { GuiaMedicoRoutes } from '../routes';
import { fetchEspecialidades } from '../specialties';
import { CardButton } from './CardButton';
import { GuiaMedicoMenu } from './GuiaMedicoMenu';
import { ModalEventoGuia } from './ModalEventoGuia';
import { OutsideLinks } from './OutsideLinks';

/** Where every search begins. Open before sign-in too. */
export function GuiaMedico() {
  const isLoggedIn = useLoggedIn();
  const codigoANS = useSingular()?.codigoANS;

  useEffect(() => void fetchEspecialidades(), []);

  return (
    <Content fixedBar title="GUIA MÉDICO">
      <View style={styles.page}>
        <GuiaMedicoMenu />
        {isLoggedIn && <OwnProviders />}
        <OutsideLinks />
        {isLoggedIn && codigoANS ? <NumeroANSView codigoANS={codigoANS} /> : null}
      </View>
      {isLoggedIn && <AvaliarModal funcionalidade={F.PAGE_GUIA_MEDICO} />}
    </Content>
  );
}

function OwnProviders() {
  const navigation = useNavigation<GuiaMedicoRoutes>();
  const hasGuia = usePermission(F.FUNC_GUIA_MEDICO_TENHO_GUIA);
  const hasRecentes = usePermission(F.FUNC_GUIA_MEDICO_RECENTES);
  const [isAsking, setAsking] = useState(false);
  const show = (params: GuiaMedicoRoutes['GuiaMedicoBuscaResultado']) =>
    navigation.navigate('GuiaMedicoBuscaResultado', params);

  return (
    <View>
      {hasGuia && (
        <CardButton
          icon="map-marker-alt"
          label="Locais para realizar exames ou procedimentos da sua guia"
          onPress={() => setAsking(true)}
          style={styles.guide}
        />
      )}
      <View style={styles.lists}>
        {hasRecentes && (
          <CircleButton
            color={colors.purple}
            icon="clock"
            label="Recentes"
            onPress={() => show({ tipo: 'recentes' })}
            size={52}
          />
        )}
        <CircleButton
          color={colors.purple}
          icon="star"
          label="Favoritos"
          onPress={() => show({ tipo: 'favoritos' })}
          size={52}
          solid
        />
      </View>
      <ModalEventoGuia
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        onSubmit={(filtro) => show({ tipo: 'guia', filtro })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.m },
  guide: { marginBottom: space.m },
  lists: { flexDirection: 'row', justifyContent: 'space-evenly' },
});
