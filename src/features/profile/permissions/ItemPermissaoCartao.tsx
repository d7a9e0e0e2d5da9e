import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { beneficiariosPermissoes } from '@/core/access';
import { capitalizeString, formataCartaoCorvia } from '@/core/format';
import { usePress } from '@/core/hooks';
import { success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { type PermissaoCartao, type ToastType, toast } from '@/core/slices';
import { dispatch } from '@/core/store';
import { Text } from '@/ui/Text';
import { flex, row, space } from '@/ui/theme';
import { Chave } from '../components/Chave';
import { Sublinhado } from '../components/Sublinhado';
import { ModalTermoAceite } from './ModalTermoAceite';
import { concederPermissao, revogarPermissao, type TermoPermissao } from './services';
import { useAceite } from './useAceite';

const NOT_CHANGED = 'Não foi possível realizar a alteração. Tente novamente.';
const NOT_ACCEPTED =
  'A concessão de acesso somente pode ser efetuada mediante concordância com o termo.';

/** A withdrawal that the cooperative forbids: trying again would not help. */
const FORBIDDEN = 'BEN-999';

const say = (type: ToastType, message: string) => void dispatch(toast({ type, message }));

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

  const [grant, isGranting] = usePress(({ id }: TermoPermissao) => concederPermissao(numero, id), {
    taken(_, termo) {
      onChanged({ ...cartao, permitido: true, termo });
      say('success', 'Alterado com sucesso.');
    },
    failed: () => say('error', NOT_CHANGED),
  });
  const [withdraw, isWithdrawing] = usePress(() => revogarPermissao(numero), {
    taken() {
      onChanged({ ...cartao, permitido: false, termo: null });
      say('success', 'Permissão de acesso revogada!');
    },
    failed: ({ code }) => code !== FORBIDDEN && say('error', NOT_CHANGED),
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
