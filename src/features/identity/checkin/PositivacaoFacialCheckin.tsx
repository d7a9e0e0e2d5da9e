import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useLocationPermission } from '@/core/location';
import { useNavigation } from '@/core/navigation';
import { useCartaoUsuario } from '@/core/slices';
import { images } from '@/ui/images';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { EmptyState } from '@/ui/kit/EmptyState';
import { Load } from '@/ui/kit/Load';
import { Skeleton } from '@/ui/kit/Skeleton';
import { usePull } from '@/ui/kit/usePull';
import { Text } from '@/ui/Text';
import { borderWithRadius, colors, space } from '@/ui/theme';
import type { CheckinRoutes } from '../routes';
import type { EnderecoPositivacao } from '../services';
import { ModalSelecionarLocal } from './ModalSelecionarLocal';
import { PermissaoLocalizacao } from './PermissaoLocalizacao';
import { ProgressoPositivacao } from './ProgressoPositivacao';
import { useCadastroDocumento } from './useCadastroDocumento';

/** The member's check-in for care: whether it counts, and the way to a new one. */
export function PositivacaoFacialCheckin() {
  const checkin = useCadastroDocumento();
  const hasLocation = useLocationPermission();

  return (
    <Content
      contentContainerStyle={styles.page}
      refreshControl={usePull(checkin.load)}
      title="Positivação facial"
    >
      {!checkin.isDemanded ? (
        <EmptyState
          text="Sua cooperativa não pede o reconhecimento facial para o atendimento"
          title="Você não precisa fazer o check-in"
        />
      ) : hasLocation === undefined ? (
        <Waiting />
      ) : hasLocation ? (
        <Load load={checkin.load} skeleton={<Waiting />}>
          {({ enderecos }) => <Situation {...checkin} enderecos={enderecos} />}
        </Load>
      ) : (
        <PermissaoLocalizacao />
      )}
    </Content>
  );
}

const Waiting = () => (
  <>
    <Avatar />
    <Skeleton blocks={[{ height: 80 }]} />
  </>
);

interface SituationProps extends ReturnType<typeof useCadastroDocumento> {
  enderecos: EnderecoPositivacao[] | undefined;
}

function Situation({
  load,
  positivacao,
  cadastroRealizado,
  exibirBotao,
  permissaoEnderecoPrestador,
  enderecos,
}: SituationProps) {
  const navigation = useNavigation<CheckinRoutes>();
  const [isChoosing, setChoosing] = useState(false);
  const { positivado, expiracao, textoExplicativo } = positivacao;

  const goOn = (endereco?: EnderecoPositivacao) =>
    navigation.navigate(cadastroRealizado ? 'IntroPositivar' : 'IntroFotoDocumento', { endereco });

  return (
    <>
      <Avatar />
      {textoExplicativo ? <Text style={styles.text}>{textoExplicativo}</Text> : null}
      {positivado && expiracao && (
        <View style={styles.progress}>
          <ProgressoPositivacao positivacao={positivacao} />
        </View>
      )}
      {(!positivado || exibirBotao) && (
        <Button
          label={cadastroRealizado && positivado ? 'Estender' : 'Continuar'}
          onPress={() => (permissaoEnderecoPrestador ? setChoosing(true) : goOn())}
          type="green"
        />
      )}
      {permissaoEnderecoPrestador && (
        <ModalSelecionarLocal
          enderecos={enderecos}
          loading={load.isLoading}
          onHide={() => setChoosing(false)}
          onPressItem={goOn}
          onRetry={load.reload}
          visible={isChoosing}
        />
      )}
    </>
  );
}

function Avatar() {
  const sexo = useCartaoUsuario()?.sexo;
  const picture = { F: images.avatarFem, M: images.avatarMasc }[sexo ?? ''] ?? images.avatarUnissex;
  return <Image accessible={false} source={picture} style={styles.avatar} />;
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  avatar: { alignSelf: 'center', marginVertical: space.m },
  text: { marginBottom: space.m, textAlign: 'center' },
  progress: {
    ...borderWithRadius,
    borderColor: colors.greenLight2,
    marginBottom: space.m,
    padding: space.m,
  },
});
