import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/format';
import { useUsuario } from '@/core/slices';
import { useComplaint } from '@/forms/useComplaint';
import { Button } from '@/ui/kit/Button';
import { Confirm } from '@/ui/kit/Confirm';
import { EmptyState } from '@/ui/kit/EmptyState';
import { ErrorState } from '@/ui/kit/ErrorState';
import { Header } from '@/ui/kit/Header';
import { Link } from '@/ui/kit/Link';
import { Loading } from '@/ui/kit/Loading';
import { Page } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, flex, fonts, space } from '@/ui/theme';
import { ConfirmarCpf } from './ConfirmarCpf';
import { type Choices, objectionTo } from './choices';
import { FormasDeEnvio } from './FormasDeEnvio';
import type { BoletoEletronico } from './services';
import { isActive } from './signUp';
import { useContaOnline } from './useContaOnline';

export function ContaOnline() {
  const { cartao, cpf = '' } = useUsuario() ?? {};

  return (
    <View style={Page}>
      <Header label="Conta Online" type="arrow" />
      {cartao ? <Conta cartao={cartao} key={cartao} ownCpf={cpf} /> : <EmptyState />}
    </View>
  );
}

type Operation = 'update' | 'removal';

function Conta({ cartao, ownCpf }: { cartao: string; ownCpf: string }) {
  const conta = useContaOnline(cartao, ownCpf);
  const { result } = conta;
  const [asked, setAsked] = useState<Operation>();
  const complain = useComplaint();

  function ask(operation: Operation) {
    const objection = operation === 'update' ? objectionTo(conta.choices) : undefined;
    complain(objection);
    if (!objection && !conta.isSaving) setAsked(operation);
  }

  // The objection would lie over the sheet in which the member answers it.
  function choose(change: Partial<Choices>) {
    complain();
    conta.choose(change);
  }

  return (
    <>
      <Body conta={{ ...conta, choose }} onAsk={ask} />
      <ConfirmarCpf
        cpf={conta.cpf}
        isVisible={asked !== undefined}
        onClose={() => setAsked(undefined)}
        onMismatch={() => complain('CPF do responsável não confere.')}
        onConfirm={() => conta.send(asked === 'removal')}
      />
      <Confirm
        {...result}
        cancelOnBackdropPress={false}
        isVisible={result !== undefined}
        onConfirm={conta.closeResult}
        showCancelButton={false}
      />
    </>
  );
}

interface BodyProps {
  conta: ReturnType<typeof useContaOnline>;
  onAsk: (operation: Operation) => void;
}

function Body({ conta: { signUp, choices, choose, isSaving }, onAsk }: BodyProps) {
  const { data: record, error, isLoading, reload } = signUp;

  if (error) {
    return (
      <ScrollView contentContainerStyle={styles.failure}>
        <ErrorState error={error} onPressRefresh={reload} />
      </ScrollView>
    );
  }
  // What is being asked for again may no longer be true.
  if (isLoading || !record) return <Loading size="large" style={flex} />;

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <Situacao record={record} />
        <FormasDeEnvio choices={choices} disabled={isSaving} onChange={choose} />
        {isActive(record) && (
          <Link
            config={removalLink}
            label="Cancelar serviço"
            onPress={() => onAsk('removal')}
            style={styles.removal}
          />
        )}
      </ScrollView>
      <Button
        borderRadius={false}
        label="ATUALIZAR"
        loading={isSaving}
        onPress={() => onAsk('update')}
        safeArea
        type="green"
      />
    </>
  );
}

function Situacao({ record }: { record: BoletoEletronico }) {
  if (!isActive(record)) {
    return (
      <Text>
        Você pode optar por receber seu boleto e aviso de inadimplência de forma totalmente
        eletrônica, prática e segura, possibilitando o acesso de maneira rápida e fácil.
      </Text>
    );
  }
  return (
    <View style={styles.signedUp}>
      <Text accessibilityRole="header" color={colors.green} look="title">
        Você possui este serviço
      </Text>
      <Text look="instruction">Solicitado em {formatDate(record.tsSolicitacao, 'DD/MM/YYYY')}</Text>
    </View>
  );
}

const removalLink = { color: colors.red, fontFamily: fonts.corviaSansSemiBold };

const styles = StyleSheet.create({
  content: { gap: space.l, padding: space.m, paddingVertical: space.l },
  failure: { flexGrow: 1, paddingTop: space.m },
  signedUp: { gap: space.xs },
  removal: { alignSelf: 'center' },
});
