import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formataTelefone, textToLowerFormatter } from '@/core/format';
import { useLoad, usePress } from '@/core/hooks';
import { say } from '@/core/say';
import { Form } from '@/forms/Form';
import { LeaveForm } from '@/forms/LeaveForm';
import { Fact } from '@/ui/kit/Fact';
import { HeaderPage } from '@/ui/kit/HeaderPage';
import { ListItem } from '@/ui/kit/ListItem';
import { Load } from '@/ui/kit/Load';
import { Loading } from '@/ui/kit/Loading';
import { Shield } from '@/ui/kit/Shield';
import { usePull } from '@/ui/kit/usePull';
import { Text } from '@/ui/Text';
import { flex, space } from '@/ui/theme';
import { enviarIndicacao, getIndicacoes, type Indicacao } from './services';

/** The member recommends the plan to somebody, and sees to whom they have done so. */
export function IndiqueCorvia() {
  const indicacoes = useLoad(getIndicacoes, []);
  const [sent, setSent] = useState<object>();
  const [send, isSending] = usePress(enviarIndicacao, {
    taken(_, indicacao) {
      setSent(indicacao);
      say('success', 'Indicado com sucesso.');
    },
  });

  return (
    <HeaderPage refreshControl={usePull(indicacoes)} title="Indique a Corvia">
      <View style={styles.section}>
        <Text accessibilityRole="header" look="title">
          Indique amigos ou familiares
        </Text>
        <Form
          campos={[
            { type: 'text', field: 'nome', props: { label: 'Nome' } },
            { type: 'mobile-phone', field: 'telefone', props: { label: 'Telefone' } },
            { type: 'email', field: 'email', props: { label: 'E-mail' } },
          ]}
          onSubmit={send}
          submitButton={{ label: 'Indicar' }}
        >
          <LeaveForm isSafe={isSending} saved={sent} />
        </Form>
        {/* The form stays filled in: after a fast answer a double tap would recommend twice. */}
        {sent && !isSending && <Shield restarts={false} />}
      </View>
      <View style={styles.section}>
        <Text accessibilityRole="header" look="title">
          Quem você já indicou
        </Text>
        {isSending ? (
          <Loading size="large" />
        ) : (
          <Load block="quem você já indicou" load={indicacoes}>
            {(list) => <Indicados list={list} />}
          </Load>
        )}
      </View>
    </HeaderPage>
  );
}

function Indicados({ list }: { list: Indicacao[] }) {
  if (list.length === 0) return <Text look="instruction">Nenhuma indicação</Text>;
  return (
    <View>
      {list.map(({ indicado, telefone, email }, place) => (
        // Somebody may stand there twice: nothing is a key.
        <ListItem key={String(place)}>
          <View style={flex}>
            <Text look="strong">{textToLowerFormatter(indicado)}</Text>
            <Fact label="Telefone" value={formataTelefone(telefone)} />
            <Fact label="Email" value={email} />
          </View>
        </ListItem>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: space.s } });
