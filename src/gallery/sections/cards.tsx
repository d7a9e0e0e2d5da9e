/*
 * Shows the parts that depend on a signed-in member and their cards, next to variants of UserCard,
 * a collapsible card and a video. The member is put into the store first and a logo file is
 * copied, and only then is the page drawn. Collapsing and playing are controlled from here: the
 * children receive the value together with its setter.
 */
import { useEffect, useState } from 'react';
import { type ImageURISource, ScrollView, StyleSheet } from 'react-native';
import { beneficiario } from '@/core/slices';
import { useAppDispatch } from '@/core/store';
import { files } from '@/platform/files';
import { images } from '@/ui/images';
import { Button } from '@/ui/kit/Button';
import { CollapsibleCard } from '@/ui/kit/CollapsibleCard';
import { Logo } from '@/ui/kit/Logo';
import { LogoContratante } from '@/ui/kit/LogoContratante';
import { UserCard } from '@/ui/kit/UserCard';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { VideoViewerModal } from '@/ui/kit/VideoViewerModal';
import { Text } from '@/ui/Text';
import type { Section } from '../Section';
import { Stage } from '../Stage';

/**
 * The three differ on purpose: a holder, a person with a social name beside the registered one,
 * and a name long enough to strain the layout. The second is also the initial value of the
 * read-only selector, so the order matters.
 */
const cartoes = [
  { numero: '00320000123456789', nome: 'MARIA APARECIDA DOS SANTOS', titular: true },
  { numero: '00320000123456797', nome: 'PEDRO DOS SANTOS', nomeSocial: 'PEDRA DOS SANTOS' },
  { numero: '00320000123456801', nome: 'ANTÔNIO JOSÉ DE OLIVEIRA E SILVA SANTOS FILHO' },
];
/**
 * The user's cartao repeats the number of the first card, which ties the user to an entry of the
 * list; change them together.
 */
const member = {
  usuario: { id: 1, nome: 'MARIA', email: '', cpf: '', cartao: '00320000123456789' },
  cartoes,
};

function Cards() {
  const dispatch = useAppDispatch();
  const [signedIn, setSignedIn] = useState(false);
  const [collapsed, setCollapsed] = useState(false);
  const [playing, setPlaying] = useState(false);
  const press = () => {};

  useEffect(() => {
    dispatch(beneficiario(member));
    // The logo of an employer, as if it had been downloaded.
    const { uri = '' } = images.seloConsumidor as ImageURISource;
    // The copy has the name that LogoContratante is given, 'empresa.png'. Using finally lets the
    // page appear even if copying fails, and waiting for it keeps the logo from mounting before
    // the file is there.
    files.copy(uri, 'documents', 'empresa.png').finally(() => setSignedIn(true));
  }, [dispatch]);

  if (!signedIn) return null;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Logo style={styles.logo} />
      <LogoContratante nomeArquivo="empresa.png" url="/empresa.png" />
      <UserCardSelect />
      <UserCardSelect icon="verified" initialValue={cartoes[1]} readOnly />
      <UserCard
        type="default"
        name="Antônio José de Oliveira e Silva Santos Filho"
        cardNumber="00320000123456801"
        dependent="Dependente"
        onPress={press}
      />
      <UserCard
        type="default"
        avatar={false}
        shadow={false}
        name="Ana Lima"
        description="Nacional Essencial"
        tipoUsuario="Titular"
        cardNumber="Contrato: 8812"
        after={<Text size={12}>Pedido feito ontem</Text>}
      />
      <CollapsibleCard
        title="Questionários pendentes"
        collapsed={collapsed}
        setCollapsed={setCollapsed}
      >
        <Text style={styles.row}>Como você dormiu esta semana?</Text>
        <Text style={styles.row}>Avaliação de saúde</Text>
      </CollapsibleCard>
      <Text style={styles.row}>O que vem depois acompanha o movimento.</Text>
      <Button type="lightGreen" label="Ver o vídeo" onPress={() => setPlaying(true)} />
      <VideoViewerModal isVisible={playing} setIsVisible={setPlaying} uri="/video.mp4" />
    </ScrollView>
  );
}

export const Cartoes: Section = {
  title: 'Pessoas com cartão',
  // Cards dispatches to the store, so it has to be rendered below the Stage that provides it; its
  // hooks couldn't run in this function.
  Content: () => (
    <Stage>
      <Cards />
    </Stage>
  ),
};

const styles = StyleSheet.create({
  page: { padding: 16 },
  logo: { width: 150, height: 50, marginBottom: 16 },
  row: { paddingVertical: 8 },
});
