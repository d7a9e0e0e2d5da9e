/*
 * Shows how people and their employer appear: avatars, badges, user cards and logos. Some of these
 * components take no data through props, so useFamily first dispatches a sample family to the
 * store and copies a picture into the documents folder. Until both steps are over People draws
 * nothing, and its children therefore mount with the data in place.
 */
import { type ComponentProps, useEffect, useState } from 'react';
import { type ImageURISource, StyleSheet, View } from 'react-native';
import type { Cartao } from '@/core/member';
import { beneficiario } from '@/core/slices';
import { useAppDispatch } from '@/core/store';
import { files } from '@/platform/files';
import { images } from '@/ui/images';
import { Avatar } from '@/ui/kit/Avatar';
import { Badge } from '@/ui/kit/Badge';
import { Logo } from '@/ui/kit/Logo';
import { LogoContratante } from '@/ui/kit/LogoContratante';
import { UserCard } from '@/ui/kit/UserCard';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { Example, Examples } from '../Example';

/**
 * One holder, one person with a social name and one with a very long name. The second is also the
 * initial value of the read-only select, so its place in the array matters.
 */
const cartoes: Cartao[] = [
  { numero: '00320000123456789', nome: 'MARIA APARECIDA DOS SANTOS', titular: true },
  { numero: '00320000123456797', nome: 'PEDRO DOS SANTOS', nomeSocial: 'PEDRA DOS SANTOS' },
  { numero: '00320000123456801', nome: 'ANTÔNIO JOSÉ DE OLIVEIRA E SILVA SANTOS FILHO' },
];
/**
 * The cartao of usuario repeats the numero of the first card; change them together, or the user no
 * longer points to a card of the family.
 */
const member = {
  usuario: { id: 1, nome: 'MARIA', email: '', cpf: '', cartao: '00320000123456789' },
  cartoes,
};
/**
 * Typed from the props of Avatar, so a colour it drops fails to compile here. White is left out
 * because it is shown on a green ground of its own.
 */
const looks: ComponentProps<typeof Avatar>['color'][] = ['transparent', 'darkWhite', 'solid'];
const press = () => {};

/**
 * Returns false on the first render and true once the file copy has settled.
 */
function useFamily() {
  const dispatch = useAppDispatch();
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    // Comes before the copy, so the store holds the family by the time isReady lets the children
    // mount.
    dispatch(beneficiario(member));
    // The logo of an employer, as if it had been downloaded.
    const { uri = '' } = images.seloConsumidor as ImageURISource;
    // The name must match the nomeArquivo given to LogoContratante below. With finally the page
    // also appears when the copy fails, instead of staying blank.
    files.copy(uri, 'documents', 'empresa.png').finally(() => setReady(true));
  }, [dispatch]);
  return isReady;
}

export function People() {
  // The hook runs before the early return and on every render, as the rules of hooks demand. Any
  // further hook must go above this line as well.
  if (!useFamily()) return null;
  return (
    <Examples>
      <Example of="Avatar" style={styles.avatars}>
        {looks.map((color) => (
          <Avatar key={color} color={color} name="Maria Aparecida dos Santos" />
        ))}
        <Avatar color="solid" />
        <Avatar name="Ana" type="edit" />
        <View style={styles.green}>
          <Avatar color="white" name="José Lima" />
          <Avatar color="white" />
        </View>
      </Example>
      <Example of="Badge" style={styles.avatars}>
        {[3, 10, '12'].map((label) => (
          <View key={label} style={styles.tile}>
            <Badge label={label} />
          </View>
        ))}
      </Example>
      <Example of="UserCardSelect">
        <UserCardSelect />
        <UserCardSelect icon="verified" initialValue={cartoes[1]} readOnly />
      </Example>
      <Example of="UserCard">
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
          after={<Text look="footnote">Pedido feito ontem</Text>}
        />
      </Example>
      <Example of="Logo">
        <Logo style={styles.logo} />
      </Example>
      <Example of="LogoContratante">
        <LogoContratante nomeArquivo="empresa.png" url="/empresa.png" />
      </Example>
    </Examples>
  );
}

/**
 * A tile is larger than a badge needs, to show where the badge sits on its parent.
 */
const styles = StyleSheet.create({
  avatars: { flexDirection: 'row', flexWrap: 'wrap', gap: space.m },
  green: {
    flexDirection: 'row',
    gap: space.m,
    padding: space.s,
    borderRadius: 8,
    backgroundColor: colors.green,
  },
  tile: { width: 44, height: 44, borderRadius: 8, backgroundColor: colors.lightGreen },
  logo: { width: 150, height: 50 },
});
