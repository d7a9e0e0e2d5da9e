import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/format';
import { useUsuario } from '@/core/slices';
import { LeaveForm } from '@/forms/LeaveForm';
import { useComplaint } from '@/forms/useComplaint';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { EmptyState } from '@/ui/kit/EmptyState';
import { Link } from '@/ui/kit/Link';
import { LoadContent } from '@/ui/kit/LoadContent';
import { Message } from '@/ui/kit/Message';
import { Text } from '@/ui/Text';
import { colors, fonts, space } from '@/ui/theme';
import { Canais } from './Canais';
import { ConfirmCpf } from './ConfirmCpf';
import { type Choices, objectionTo } from './choices';
import { type BoletoEletronico, isActive } from './services';
import { useContaOnline } from './useContaOnline';

const TITLE = 'Conta Online';

export function ContaOnline() {
  const { cartao, cpf = '' } = useUsuario() ?? {};

  if (cartao) return <Conta cartao={cartao} key={cartao} ownCpf={cpf} />;
  return (
    <Content fixedBar title={TITLE}>
      <EmptyState />
    </Content>
  );
}

type Operation = 'update' | 'removal';

function Conta({ cartao, ownCpf }: { cartao: string; ownCpf: string }) {
  const complain = useComplaint();
  const conta = useContaOnline(cartao, ownCpf, complain);
  const { result } = conta;
  const [asked, setAsked] = useState<{ operation: Operation; read: BoletoEletronico }>();

  function ask(operation: Operation) {
    const objection = operation === 'update' ? objectionTo(conta.choices) : undefined;
    complain(objection);
    if (!objection && !conta.isSaving) setAsked({ operation, read: conta.signUp.data ?? {} });
  }

  // The objection would lie over the sheet in which the member answers it.
  function choose(change: Partial<Choices>) {
    complain();
    conta.choose(change);
  }

  return (
    <>
      <LoadContent
        contentContainerStyle={styles.content}
        fixedBar
        footer={
          conta.signUp.data && (
            <Button
              borderRadius={false}
              label="ATUALIZAR"
              loading={conta.isSaving}
              onPress={() => ask('update')}
              safeArea
              type="green"
            />
          )
        }
        load={conta.signUp}
        title={TITLE}
      >
        {(record) => (
          <>
            <Situacao record={record} />
            <Canais choices={conta.choices} disabled={conta.isSaving} onChange={choose} />
            {isActive(record) && (
              <Link
                config={removalLink}
                label="Cancelar serviço"
                onPress={() => ask('removal')}
                style={styles.removal}
              />
            )}
          </>
        )}
      </LoadContent>
      <LeaveForm holdsMore={conta.isChanged} isSafe={conta.isSaving} />
      <ConfirmCpf
        cpf={conta.cpf}
        isVisible={asked !== undefined}
        onClose={() => setAsked(undefined)}
        onMismatch={() => complain('CPF do responsável não confere.')}
        onConfirm={() => asked && conta.send(asked.operation === 'removal', asked.read)}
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
  content: { gap: space.l },
  signedUp: { gap: space.xs },
  removal: { alignSelf: 'center' },
});
