import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad, usePress } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { Confirm } from '@/ui/kit/Confirm';
import { afterDialog } from '@/ui/kit/dialogs';
import { LoadContent } from '@/ui/kit/LoadContent';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { LibraryImage } from '../LibraryImage';
import type { AvatarGamificacao } from '../records';
import { atualizarAvatar, getAvatares } from '../services';

/** Chooses the face that other players see. */
export function AtualizarAvatarGamificacao() {
  const navigation = useNavigation();
  const avatares = useLoad(getAvatares, []);
  const [chosen, choose] = useState<AvatarGamificacao>();
  const close = () => choose(undefined);
  const [save] = usePress(atualizarAvatar, {
    taken: close,
    done: () => afterDialog(navigation.goBack),
  });

  return (
    <LoadContent load={avatares} title="Escolha de personagem">
      {({ list }) => (
        <>
          <Text accessibilityRole="header" look="title" size={20}>
            Qual faceta melhor te define?
          </Text>
          <Text look="note" style={styles.lead}>
            Ela será utilizada como perfil da plataforma Zelora!
          </Text>
          <View style={styles.grid}>
            {(list ?? []).map((avatar, index) => (
              <View key={avatar.id} style={styles.cell}>
                <Touchable
                  accessibilityLabel={`Personagem ${index + 1}`}
                  onPress={() => choose(avatar)}
                >
                  <Face avatar={avatar} />
                </Touchable>
              </View>
            ))}
          </View>
          <Confirm
            cancelOnBackdropPress={false}
            confirmLabel="Confirmar"
            isVisible={Boolean(chosen)}
            modal={{ name: 'Seleção de emoji' }}
            onCancel={close}
            onConfirm={() => chosen && save(chosen.id)}
          >
            <View style={styles.chosen}>
              <Face avatar={chosen} />
            </View>
            <Text accessibilityRole="header" look="title" style={styles.question}>
              Seleção de emoji
            </Text>
            <Text>
              Tem certeza que selecionará esse emoji? Uma vez selecionada, será utilizada no seu
              perfil para outras pessoas poderem ver.
            </Text>
          </Confirm>
        </>
      )}
    </LoadContent>
  );
}

const Face = ({ avatar }: { avatar?: AvatarGamificacao }) => (
  <LibraryImage contentFit="contain" path={avatar?.pathImagem} style={styles.face} />
);

const styles = StyleSheet.create({
  lead: { marginTop: space.xs },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 20, rowGap: 28 },
  cell: { alignItems: 'center', width: `${100 / 3}%` },
  face: { height: 90, width: 90 },
  chosen: {
    alignSelf: 'center',
    backgroundColor: colors.lightGray,
    borderRadius: 16,
    padding: space.m,
  },
  question: { marginBottom: space.s, marginTop: space.m },
});
