/*
 * Shows attachments in two ways: lists of pictures drawn by FotosAnexo, and a modal for a
 * document's pictures whose state is held in Documents. Nothing is drawn until useMember reports a
 * signed-in member.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BASE_URL } from '@/core/config';
import type { ArquivoAnexo } from '@/forms/attachments/arquivoAnexo';
import { FotosAnexo } from '@/forms/attachments/FotosAnexo';
import { getPicture } from '@/forms/attachments/getPicture';
import { ModalFotosDocumento } from '@/forms/attachments/ModalFotosDocumento';
import { Button } from '@/ui/kit/Button';
import { Text } from '@/ui/Text';
import { flex, space } from '@/ui/theme';
import { useMember } from '../useMember';

/**
 * The name goes into the query unchanged, so in 'exames/hemograma completo.pdf&v=2' the part after
 * the ampersand is a parameter of its own.
 */
const address = (file: string) => `${BASE_URL}/singular/app/v1/banner/foto?file=${file}`;

const sent = [
  address('vacina.png'),
  address('exames/hemograma completo.pdf&v=2'),
  address('x.png'),
];

export function Attachments() {
  // The pictures are the member's own.
  const isSignedIn = useMember();

  if (!isSignedIn) return null;
  return (
    <View style={flex}>
      <ScrollView contentContainerStyle={styles.page}>
        <Text look="strong">Já enviados</Text>
        <FotosAnexo initial={sent} readOnly />
        <Text look="strong">Novos</Text>
        <FotosAnexo max={5} showOrientacoes />
        <Documents />
      </ScrollView>
    </View>
  );
}

const field = { descricao: 'Estado civil', documentos: ['Certidão', 'RG'] };

/**
 * Owns the list that the modal displays. Deleting compares by reference, so the modal has to hand
 * back the same object it was given, not a copy.
 */
function Documents() {
  const [isVisible, setVisible] = useState(false);
  const [fotos, setFotos] = useState<ArquivoAnexo[]>([{ uri: address('check-up.png') }]);

  async function add() {
    const foto = await getPicture();
    // The picture arrives after an await, when the list may have changed, so it is added to the
    // current list and not to the one seen at the press. Without a picture the list stays as it
    // is.
    if (foto) setFotos((list) => [...list, foto]);
  }

  return (
    <>
      <Button label="Fotos do documento" onPress={() => setVisible(true)} type="lightGreen" />
      <ModalFotosDocumento
        campo={field}
        documento={{ descricao: 'Certidão de casamento', fotos }}
        max={3}
        onClose={() => setVisible(false)}
        onPressAdd={add}
        onPressAlterarDocumento={() => setFotos([])}
        onPressDelete={() => (foto) => setFotos((list) => list.filter((one) => one !== foto))}
        visible={isVisible}
      />
    </>
  );
}

const styles = StyleSheet.create({ page: { gap: space.m, padding: space.m } });
