import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { beneficiariosPermissoes } from '@/core/access';
import { capitalizeString, formataCartaoCorvia } from '@/core/format';
import { usePress } from '@/core/hooks';
import { type ApiError, isRefusal, success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { say } from '@/core/say';
import type { PermissaoCartao } from '@/core/slices';
import { Text } from '@/ui/Text';
import { flex, row, space } from '@/ui/theme';
import { Chave } from '../components/Chave';
import { Sublinhado } from '../components/Sublinhado';
import { ModalTermoAceite } from './ModalTermoAceite';
import {
  accessChanges,
  concederPermissao,
  revogarPermissao,
  type TermoPermissao,
} from './services';
import { useAceite } from './useAceite';

const NOT_CHANGED = 'Não foi possível realizar a alteração. Tente novamente.';
const NOT_ACCEPTED =
  'A concessão de acesso somente pode ser efetuada mediante concordância com o termo.';

/** A withdrawal that the cooperative forbids: trying again would not help. */
const FORBIDDEN = 'BEN-999';

async function loadTermo() {
  const answer = await beneficiariosPermissoes(true);
  return answer.ok ? success(answer.data.termoIndividual) : answer;
}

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
  const nome = capitalizeString(cartao.nome);

  function changed(now: PermissaoCartao) {
    onChanged(now);
    say('success', now.permitido ? 'Alterado com sucesso.' : 'Permissão de acesso revogada!');
  }

  /** It may be the answer alone that got lost, and who sees the member's data must not be in doubt. */
  async function verify() {
    const list = await beneficiariosPermissoes(true);
    const now = list.ok && list.data.permissoes?.find((each) => each.numero === numero);
    if (now && Boolean(now.permitido) !== Boolean(permitido)) changed(now);
  }

  function failed(error: ApiError) {
    say('error', NOT_CHANGED);
    if (!isRefusal(error)) void verify();
  }

  const [grant, isGranting] = usePress(
    ({ id }: TermoPermissao) => accessChanges.add(concederPermissao(numero, id)),
    { taken: (_, termo) => changed({ ...cartao, permitido: true, termo }), failed },
  );
  const [withdraw, isWithdrawing] = usePress(() => accessChanges.add(revogarPermissao(numero)), {
    taken: () => changed({ ...cartao, permitido: false, termo: null }),
    failed: (error) => error.code !== FORBIDDEN && failed(error),
  });
  const aceite = useAceite({
    termo: termoIndividual,
    load: loadTermo,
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
      <Chave
        isBusy={aceite.isLoading || isGranting || isWithdrawing}
        onChange={(next) => numero && (next ? aceite.ask() : withdraw())}
        titulo={nome || numero}
        value={aceite.isAsking || isGranting || (permitido === true && !isWithdrawing)}
      />
      {aceite.modal}
    </View>
  );
}

function TermoAceito({ nome, termo }: { nome: string; termo: TermoPermissao }) {
  const [isReading, setReading] = useState(false);
  return (
    <>
      <Sublinhado
        accessibilityLabel={`Termo de aceite: ${nome}`}
        label="Termo de aceite"
        onPress={() => setReading(true)}
        style={styles.link}
      />
      <ModalTermoAceite
        conteudoModal={termo}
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
