import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formataCartaoCorvia } from '@/core/format';
import { usePress } from '@/core/hooks';
import type { ApiError } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { nameOf } from '@/core/member';
import { say } from '@/core/say';
import type { PermissaoCartao } from '@/core/slices';
import { BusySwitch } from '@/ui/kit/SwitchRow';
import { Text } from '@/ui/Text';
import { flex, row, space } from '@/ui/theme';
import { UnderlinedLink } from '../components/UnderlinedLink';
import { ModalTermoAceite } from './ModalTermoAceite';
import { concederPermissao, revogarPermissao, type TermoPermissao } from './services';
import { useAceite } from './useAceite';
import { loadTermoIndividual } from './useTermo';

const NOT_CHANGED = 'Não foi possível realizar a alteração. Tente novamente.';
const NOT_ACCEPTED =
  'A concessão de acesso somente pode ser efetuada mediante concordância com o termo.';

/** A withdrawal that the cooperative forbids: trying again would not help. */
const FORBIDDEN = 'BEN-999';

interface ItemPermissaoCartaoProps {
  cartao: PermissaoCartao;
  termoIndividual: Maybe<TermoPermissao>;
  /** Only once the back end has taken the change: after a failure the card is as it was. */
  onChanged: (cartao: PermissaoCartao) => void;
}

/** One person's access: on under the term, off at once. */
export function ItemPermissaoCartao({
  cartao,
  termoIndividual,
  onChanged,
}: ItemPermissaoCartaoProps) {
  const { numero, permitido } = cartao;
  const nome = nameOf(cartao);

  function changed(now: PermissaoCartao) {
    onChanged(now);
    say('success', now.permitido ? 'Alterado com sucesso.' : 'Permissão de acesso revogada!');
  }

  function failed({ isUnknown }: ApiError) {
    if (!isUnknown) say('error', NOT_CHANGED);
  }

  const [grant, isGranting] = usePress(({ id }: TermoPermissao) => concederPermissao(numero, id), {
    taken: (_, termo) => changed({ ...cartao, permitido: true, termo }),
    failed,
  });
  const [withdraw, isWithdrawing] = usePress(() => revogarPermissao(numero), {
    taken: () => changed({ ...cartao, permitido: false, termo: null }),
    failed: (error) => error.code !== FORBIDDEN && failed(error),
  });
  const aceite = useAceite({
    termo: termoIndividual,
    load: loadTermoIndividual,
    nome,
    onAccept: grant,
    onCancel: () => say('info', NOT_ACCEPTED),
  });

  return (
    <View style={styles.row}>
      <View style={flex}>
        <Text look="strong">{nome}</Text>
        <Text look="caption">{formataCartaoCorvia(numero)}</Text>
        {cartao.termo && <TermoAceito nome={nome} termo={cartao.termo} />}
      </View>
      <BusySwitch
        isBusy={aceite.isLoading || isGranting || isWithdrawing}
        // By what is saved: it stands on while the term opens, and a second press takes nothing back.
        onChange={() => numero && (permitido ? withdraw() : aceite.ask())}
        title={nome || numero}
        value={aceite.isAsking || isGranting || permitido === true}
      />
      {aceite.modal}
    </View>
  );
}

function TermoAceito({ nome, termo }: { nome: string; termo: TermoPermissao }) {
  const [isReading, setReading] = useState(false);
  return (
    <>
      <UnderlinedLink
        accessibilityLabel={`Termo de aceite: ${nome}`}
        label="Termo de aceite"
        onPress={() => setReading(true)}
        style={styles.link}
      />
      <ModalTermoAceite
        conteudoModal={termo}
        nome={nome}
        onPressOk={() => setReading(false)}
        showOkButton
        showTermoModal={isReading}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { ...row, paddingVertical: space.m },
  link: { alignSelf: 'flex-start', marginTop: space.s },
});
