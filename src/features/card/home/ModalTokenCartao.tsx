import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInView, useOnce } from '@/core/hooks';
import { type Cartao, nameOf } from '@/core/member';
import { type Routes, useNavigation, useParams } from '@/core/navigation';
import { say } from '@/core/say';
import { getState, useAppDispatch } from '@/core/store';
import { clock } from '@/platform/clock';
import { network } from '@/platform/network';
import { Button } from '@/ui/kit/Button';
import { Modal } from '@/ui/kit/Modal';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { ModalScroll } from '@/ui/kit/ModalScroll';
import { colors, space } from '@/ui/theme';
import { useIsGone } from '../sharing/temporaryCards';
import { type TokenCartao, token } from '../slice';
import { CardToken } from '../token/CardToken';
import { ConfirmarIdentidadeToken } from '../token/ConfirmarIdentidadeToken';
import { fetchToken, STAND_BY } from '../token/fetchToken';
import { useTokenCartao } from '../token/useTokenCartao';

/** A press on a card's token button: each is an object of its own. */
export interface AskedToken {
  cartao: Cartao;
}

interface ModalTokenCartaoProps {
  asked?: AskedToken;
  /** The face-check prompt has been closed. */
  onClose?: () => void;
}

const tokenOf = ({ numero }: Cartao) => getState().cartaoVirtual.token[numero];

/** By then the home has slid back into view. */
const REST = 250;

/** Shows a card's token over the home, or asks for the face check that it needs. */
export function ModalTokenCartao({ asked, onClose }: ModalTokenCartaoProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { abrirToken } = useParams<Routes, 'Home'>();
  const isInView = useInView();
  const { permissao, getToken, isInternetReachable } = useTokenCartao();
  const [tokenCard, setTokenCard] = useState<Cartao>();
  const [promptCard, setPromptCard] = useState<Cartao>();
  /** The latest press whose token is on its way, or couldn't be had: then `former` stays until its end. */
  const [awaited, setAwaited] = useState<AskedToken & { former?: TokenCartao }>();
  const isGone = useIsGone(tokenCard);
  useEffect(() => {
    if (!isGone || !tokenCard) return;
    setTokenCard(undefined);
    // By now the home shows another card in its place.
    say('info', `Seu acesso ao cartão de ${nameOf(tokenCard)} terminou`);
  }, [isGone, tokenCard]);

  async function needsFaceCheck() {
    return permissao && (isInternetReachable ?? (await network.reachable()));
  }

  async function fetchFor(cartao: Cartao) {
    const press = { cartao };
    const former = tokenOf(cartao);
    setAwaited(press);
    // The dialog tells of a failure itself, and a toast would cover its button.
    await dispatch(fetchToken(cartao.numero, true));
    const next = former && tokenOf(cartao) === former ? { cartao, former } : undefined;
    setAwaited((latest) => (latest === press ? next : latest));
  }

  async function open(cartao: Cartao) {
    if (!cartao.numero) return;
    const hasCheckedToken = permissao && getToken(cartao)?.positivacaoFacial;
    if (!hasCheckedToken) {
      const isDue = await needsFaceCheck();
      if (!isInView()) return;
      if (isDue) return setPromptCard(cartao);
      void fetchFor(cartao);
    }
    setTokenCard(cartao);
  }
  const follow = useEffectEvent(({ cartao }: AskedToken) => void open(cartao));
  useEffect(() => {
    if (asked) follow(asked);
  }, [asked]);

  // The identity check comes back to the home with the card it has got a token for, which may have
  // ended by then.
  useOnce(abrirToken, (cartao) => {
    navigation.setParams({ abrirToken: undefined });
    clock.after(REST, () => {
      if (!isInView()) return;
      if (getToken(cartao)) setTokenCard(cartao);
      else void open(cartao);
    });
  });

  function closeToken() {
    setTokenCard(undefined);
    setAwaited(undefined);
  }

  function endToken(cartao: Cartao) {
    const isAwaited = awaited?.cartao.numero === cartao.numero;
    const { former } = awaited ?? {};
    if (!isAwaited || (former && former !== tokenOf(cartao))) return closeToken();
    // The dialog waits for the new token in place of the old one, or says that there is none.
    dispatch(token({ cartao: cartao.numero, token: former && STAND_BY }));
  }

  const closePrompt = () => {
    setPromptCard(undefined);
    onClose?.();
  };

  return (
    <>
      <Modal
        name="Token de atendimento"
        isVisible={tokenCard !== undefined}
        onBackdropPress={closeToken}
        type="center"
      >
        <View style={styles.dialog}>
          <ModalScroll style={styles.token}>
            {tokenCard && (
              <CardToken cartao={tokenCard} onFinishExpire={() => endToken(tokenCard)} />
            )}
          </ModalScroll>
          <Button label="OK" onPress={closeToken} style={styles.ok} type="purple" />
        </View>
      </Modal>
      <ModalBottom
        header={{ label: 'Confirmação de identidade', labelSize: 'large' }}
        modal={{
          isVisible: promptCard !== undefined,
          mayLeave: true,
          onBackdropPress: closePrompt,
        }}
      >
        {promptCard && <ConfirmarIdentidadeToken cartao={promptCard} onClose={closePrompt} />}
      </ModalBottom>
    </>
  );
}

const styles = StyleSheet.create({
  dialog: {
    backgroundColor: colors.white,
    borderRadius: 16,
    flexShrink: 1,
    paddingVertical: space.m,
  },
  /** Large texts on a low screen scroll above the button. */
  token: { flexGrow: 0, flexShrink: 1 },
  ok: { marginHorizontal: space.m, marginTop: space.m },
});
