import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logEvent } from '@/core/reports';
import { getCPFUsuarioPrincipal } from '@/core/session';
import { FormInformarCPF, type Pessoa, useCPFSearch } from '@/features/sign-in/registration';
import { Form } from '@/forms/Form';
import { Content } from '@/ui/kit/Content';
import { afterDialog } from '@/ui/kit/dialogs';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';

/** Looks for the cards of any CPF; for somebody else's, only once that person is said to know. */
export function InformarOutroCPF() {
  const [search, isSearching] = useCPFSearch();
  const [other, setOther] = useState<Pessoa>();
  const forget = () => setOther(undefined);

  async function submit(pessoa: Pessoa) {
    logEvent('multicontratos_add_cpf_continuar');
    if (pessoa.cpf === getCPFUsuarioPrincipal()) return search(pessoa);
    logEvent('multicontratos_add_cpf_diferente');
    setOther(pessoa);
  }

  function consent() {
    if (!other) return;
    logEvent('multicontratos_add_cpf_diferente_confirm');
    forget();
    afterDialog(() => search(other));
  }

  return (
    <Content title="Cadastrar contrato">
      <FormInformarCPF loading={isSearching} onSubmit={submit} />
      <ModalBottom
        header={{ label: 'Adicionar contrato' }}
        modal={{ isVisible: other !== undefined, onBackdropPress: forget }}
      >
        <View style={styles.notice}>
          <Text look="heading" weight="bold">
            Outro CPF
          </Text>
          <Text>
            O titular do cartão está ciente que terei acesso ao seu cartão virtual, autorizações e
            outras informações disponibilizadas pelo aplicativo
          </Text>
        </View>
        <Form
          campos={[
            {
              type: 'checkbox',
              field: { name: 'titularCiente', required: true },
              props: { label: 'Sim, está ciente.', useZeloraStyle: true },
            },
          ]}
          onSubmit={consent}
          submitButton={{ label: 'Continuar' }}
        />
      </ModalBottom>
    </Content>
  );
}

const styles = StyleSheet.create({
  notice: {
    backgroundColor: colors.darkWhite,
    borderRadius: 8,
    gap: space.s,
    marginBottom: space.m,
    padding: space.m,
  },
});
