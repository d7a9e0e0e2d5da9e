/*
 * Takes the picture handed over by the route, asks for a title and sends both as a prescription.
 * The picture is kept in state beside the form's own fields, so the submit button and LeaveForm
 * are each told of it separately.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useNavigation, useParams } from '@/core/navigation';
import { ImagemAnexo } from '@/forms/attachments/ImagemAnexo';
import { useSending } from '@/forms/attachments/useSending';
import { Form } from '@/forms/Form';
import { LeaveForm } from '@/forms/LeaveForm';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import type { MedicamentosRoutes } from '../routes';
import { createReceitaMedica } from '../services';

/** Names the prescription whose picture was just taken or chosen. */
export function AddReceita() {
  const navigation = useNavigation<MedicamentosRoutes>();
  const { image } = useParams<MedicamentosRoutes, 'AdicionarReceita'>();
  // Starts as the route's picture and can be removed, but not replaced here. Once it is gone, the
  // text that sends the member back takes its place and saving is disabled, so a prescription is
  // sent with exactly one attachment.
  const [anexo, setAnexo] = useState<typeof image | undefined>(image);
  const { send, isSafe, uploader } = useSending({
    create: createReceitaMedica,
    // The list of prescriptions is reached through this parameter, under another name than the one
    // AddMedicacao uses, so that neither list takes the other's record.
    done: (receita) => navigation.navigate('Medicamentos', { receita }),
  });

  return (
    <Content title="Adicionar receita">
      <Form
        campos={[
          {
            type: 'text',
            field: { name: 'name', required: true },
            props: { label: 'Título da receita' },
          },
          {
            type: 'component',
            field: 'image',
            props: anexo ? (
              <ImagemAnexo
                onPressDelete={() => setAnexo(undefined)}
                source={anexo}
                style={styles.picture}
              />
            ) : (
              <Text look="instruction">
                Sem a foto, a receita não pode ser salva. Volte para escolher outra.
              </Text>
            ),
          },
        ]}
        onSubmit={({ name }) => send({ nome: name, anexos: anexo && [anexo] })}
        submitButton={{ label: 'Salvar', disabled: anexo ? undefined : true }}
        submitButtonDisabledOnFormInvalid
        useZeloraStyle
      >
        <LeaveForm holdsMore={Boolean(anexo)} isSafe={isSafe} />
        {uploader}
      </Form>
    </Content>
  );
}

const styles = StyleSheet.create({ picture: { height: 90, width: 90 } });
