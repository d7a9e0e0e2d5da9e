import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePress } from '@/core/hooks';
import type { Beneficiario, Cartao } from '@/core/member';
import { say } from '@/core/say';
import { followRecord } from '@/core/session';
import { atualizarCartoes, useCartaoAtual, useCartoes } from '@/core/slices';
import { dispatch, getState } from '@/core/store';
import { deleteFotoCartao, postFotoCartao, removeFotoBaixada } from '@/features/card/photos';
import type { Choice } from '@/forms/attachments/getPicture';
import { mustWaitForFile, usePicker } from '@/forms/attachments/usePicker';
import { afterDialog } from '@/ui/kit/dialogs';
import { HeaderPage } from '@/ui/kit/HeaderPage';
import { Loading } from '@/ui/kit/Loading';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { ModalBottomOption } from '@/ui/kit/ModalBottomOption';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { CartaoFoto } from './CartaoFoto';

function clearFoto(numero: string) {
  void removeFotoBaixada(numero).catch(() => {});
  const cartoes = getState().beneficiario.cartoes ?? [];
  const changed = cartoes.map((each) =>
    each.numero === numero ? { ...each, foto: undefined } : each,
  );
  dispatch(atualizarCartoes(changed));
}

const hasFotoOf = ({ cartoes }: Beneficiario, numero: string) =>
  cartoes?.some((each) => each.numero === numero && each.foto) === true;

/** The member's cards, each of which can have a photo. */
export function EditarFotos() {
  const cartoes = useCartoes() ?? [];
  const [chosen, setChosen] = useState<Cartao>();
  const [isOpen, setOpen] = useState(false);
  const [send, isSending] = usePress(postFotoCartao, {
    taken: (_, numero) => followRecord((record) => hasFotoOf(record, numero)),
  });
  const [remove, isRemoving] = usePress(deleteFotoCartao, {
    taken(_, numero) {
      clearFoto(numero);
      void followRecord((record) => !hasFotoOf(record, numero));
    },
  });
  const [pick, isPicking] = usePicker();
  const isBusy = isPicking || isSending || isRemoving;
  const close = () => setOpen(false);
  const hasFoto = Boolean(useCartaoAtual(chosen)?.foto);

  /** The cards stay usable meanwhile, but one photo goes after the other. */
  function choose(change: (numero: string) => unknown) {
    close();
    if (mustWaitForFile()) return;
    if (isBusy) return say('warning', 'Aguarde: uma foto ainda está sendo atualizada.');
    if (chosen) afterDialog(() => change(chosen.numero));
  }

  const replaceBy = (source: Choice) =>
    choose((numero) =>
      pick(({ uri, type }) => void send(numero, uri, type, `${numero}.png`), 'photo', source),
    );

  return (
    <HeaderPage title="Editar Fotos">
      <View>
        {isBusy && <Loading style={styles.waiting} />}
        {cartoes.map((each, place) => (
          <View key={each.numero} style={place > 0 && styles.line}>
            <CartaoFoto
              cartao={each}
              onPress={() => {
                setChosen(each);
                setOpen(true);
              }}
            />
          </View>
        ))}
        {cartoes.length === 0 && <Text>Nenhum cartão encontrado</Text>}
      </View>
      <ModalBottom
        header={{ label: 'ENVIAR FOTO' }}
        modal={{ isVisible: isOpen, onBackdropPress: close }}
      >
        {chosen && <UserCardSelect initialValue={chosen} key={chosen.numero} readOnly />}
        <ModalBottomOption
          border={false}
          label="Tirar nova foto"
          onPress={() => replaceBy('TIRAR_FOTO')}
        />
        <ModalBottomOption label="Escolher foto" onPress={() => replaceBy('SELECIONAR_IMAGEM')} />
        {hasFoto && <ModalBottomOption label="Remover foto atual" onPress={() => choose(remove)} />}
      </ModalBottom>
    </HeaderPage>
  );
}

const styles = StyleSheet.create({
  waiting: { paddingBottom: space.m },
  line: { borderTopColor: colors.menuBorderGray, borderTopWidth: 1 },
});
