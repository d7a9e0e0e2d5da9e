import { StyleSheet, View } from 'react-native';
import { capitalizeString } from '@/core/format';
import { useNavigation, useParams } from '@/core/navigation';
import { useLoggedIn } from '@/core/session';
import { useAppSelector } from '@/core/store';
import { Content } from '@/ui/kit/Content';
import { Link } from '@/ui/kit/Link';
import { SectionTitle } from '@/ui/kit/SectionTitle';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { EnderecoView } from '../address/EnderecoView';
import { FavoriteStar } from '../FavoriteStar';
import type { Prestador } from '../records';
import type { GuiaMedicoRoutes } from '../routes';
import { GuiaMedicoPrestadorCapacitacao } from './GuiaMedicoPrestadorCapacitacao';
import { SaberMais } from './SaberMais';
import { basicLines, nomeOf, servicesLine, shareStart } from './texts';

/** One provider: who it is, where it is and how to reach it. Open before sign-in too. */
export function GuiaMedicoDetails() {
  const { prestador } = useParams<GuiaMedicoRoutes, 'GuiaMedicoDetails'>();

  return (
    <Content fixedBar title="GUIA MÉDICO">
      <Basics prestador={prestador} />
      {prestador.enderecos?.length ? <SectionTitle label="Contato" noPadding /> : null}
      <View style={styles.edgeToEdge}>
        <Addresses prestador={prestador} />
        <GuiaMedicoPrestadorCapacitacao prestador={prestador} />
      </View>
    </Content>
  );
}

const REPORT_LINK = { color: colors.green, size: 14 };

function Basics({ prestador }: { prestador: Prestador }) {
  const navigation = useNavigation<GuiaMedicoRoutes>();
  const isLoggedIn = useLoggedIn();
  const name = capitalizeString(nomeOf(prestador));

  return (
    <View style={styles.basics}>
      <View style={row}>
        <Text accessibilityRole="header" look="title" style={flex}>
          {name}
        </Text>
        {isLoggedIn && prestador.id ? <FavoriteStar id={prestador.id} name={name} /> : null}
      </View>
      {basicLines(prestador).map((line) => (
        <Text key={line} look="detail">
          {line}
        </Text>
      ))}
      <SaberMais prestador={prestador} />
      {isLoggedIn && (
        <Link
          config={REPORT_LINK}
          label="Reportar dados incorretos"
          onPress={() => navigation.navigate('GuiaMedicoReportarErroForm', { prestador })}
          style={styles.report}
        />
      )}
    </View>
  );
}

function Addresses({ prestador }: { prestador: Prestador }) {
  const table = useAppSelector(({ guiaMedico }) => guiaMedico.especialidades);

  return prestador.enderecos?.map((endereco, index) => {
    const services = servicesLine(prestador, endereco, table);
    return (
      <EnderecoView
        customShareStartText={shareStart(prestador)}
        customShareTitle={nomeOf(prestador)}
        endereco={endereco}
        // biome-ignore lint/suspicious/noArrayIndexKey: addresses have no id and never move
        key={index}
        style={index > 0 && styles.following}
        tipoEndereco="COMPLETO"
      >
        {services && (
          <Text look="detail" style={styles.services}>
            {services}
          </Text>
        )}
      </EnderecoView>
    );
  });
}

const styles = StyleSheet.create({
  basics: { gap: space.xs, paddingBottom: space.m },
  report: { alignSelf: 'flex-start', marginTop: space.s },
  edgeToEdge: { marginHorizontal: -space.m },
  following: { borderTopWidth: 10, borderColor: colors.lightGray },
  services: { paddingTop: space.m, borderTopWidth: 1, borderColor: colors.lightGray2 },
});
