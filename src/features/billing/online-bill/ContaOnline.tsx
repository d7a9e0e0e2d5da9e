import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/format';
import { useUsuario } from '@/core/slices';
import { useComplaint } from '@/forms/useComplaint';
import { Button } from '@/ui/kit/Button';
import { EmptyState } from '@/ui/kit/EmptyState';
import { Header } from '@/ui/kit/Header';
import { Link } from '@/ui/kit/Link';
import { Load } from '@/ui/kit/Load';
import { Message } from '@/ui/kit/Message';
import { Page } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, fonts, space } from '@/ui/theme';
import { Canais } from './Canais';
import { ConfirmCpf } from './ConfirmCpf';
import { type Choices, objectionTo } from './choices';
import { type BoletoEletronico, isActive } from './services';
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
      <Load fullSize load={conta.signUp}>
        {(record) => <Body conta={{ ...conta, choose }} onAsk={ask} record={record} />}
      </Load>
      <ConfirmCpf
        cpf={conta.cpf}
        isVisible={asked !== undefined}
        onClose={() => setAsked(undefined)}
        onMismatch={() => complain('CPF do responsável não confere.')}
        onConfirm={() => conta.send(asked === 'removal')}
      />
      <Message
        {...result}
        dismissible={false}
        isVisible={result !== undefined}
        onClose={conta.closeResult}
      />
    </>
  );
}

interface BodyProps {
  record: BoletoEletronico;
  conta: ReturnType<typeof useContaOnline>;
  onAsk: (operation: Operation) => void;
}

function Body({ record, conta: { choices, choose, isSaving }, onAsk }: BodyProps) {
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <Situacao record={record} />
        <Canais choices={choices} disabled={isSaving} onChange={choose} />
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
  signedUp: { gap: space.xs },
  removal: { alignSelf: 'center' },
});
