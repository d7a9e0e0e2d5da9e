import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BASE_URL } from '@/core/config';
import { service } from '@/core/http';
import { login } from '@/core/session';
import { setBeneficiarioAndFotos } from '@/core/slices';
import { useAppDispatch } from '@/core/store';
import type { ArquivoAnexo } from '@/forms/attachments/arquivoAnexo';
import { FotosAnexo, type FotosAnexoHandle } from '@/forms/attachments/FotosAnexo';
import { getPicture } from '@/forms/attachments/getPicture';
import { ModalFotosDocumento } from '@/forms/attachments/ModalFotosDocumento';
import { ModalUpload, type ModalUploadHandle } from '@/forms/attachments/ModalUpload';
import {
  ModalUploadAlteracaoCadastral,
  type ModalUploadAlteracaoCadastralHandle,
} from '@/forms/attachments/ModalUploadAlteracaoCadastral';
import { type ArquivoEnvio, postAnexo } from '@/forms/attachments/postAnexo';
import { RadioButton } from '@/forms/inputs/RadioButton';
import { AlertHost } from '@/platform/alerts';
import { clock } from '@/platform/clock';
import { Button } from '@/ui/kit/Button';
import { Toaster } from '@/ui/kit/Toaster';
import { Text } from '@/ui/Text';
import { flex, padding } from '@/ui/theme';
import type { Section } from '../Section';
import { Stage } from '../Stage';

/** Each attempt has an address of its own, whose answers are prepared before. */
let attempt = 0;

const send = service(
  '/galeria/{id}/{attempt}/anexos',
  (url, file: ArquivoEnvio, isLast: boolean, { id }: { id: number }) =>
    postAnexo<object>({ url, vars: { id, attempt } }, file, isLast),
);

const good = { status: 200, body: {}, delay: 600, times: 99 };

/** What the local back end does with the files of an attempt. */
const lines = {
  good: [good],
  slow: [{ ...good, delay: 4000 }],
  // Browsers send a dropped request once more by themselves.
  dropped: [
    { ...good, times: 1 },
    { drop: true, delay: 1500, times: 2 },
  ],
};
type Line = keyof typeof lines;

async function prepare(line: Line) {
  attempt = clock.now();
  for (const answer of lines[line]) {
    const script = { method: 'POST', path: `/galeria/{id}/${attempt}/anexos`, ...answer };
    await fetch('/control/answers', { method: 'POST', body: JSON.stringify(script) });
  }
}

const address = (file: string) => `${BASE_URL}/singular/app/v1/banner/foto?file=${file}`;

const sent = [
  address('vacina.png'),
  address('exames/hemograma completo.pdf&v=2'),
  address('x.png'),
];

/** The pictures are the member's own. */
function useMember() {
  const dispatch = useAppDispatch();
  const [isSignedIn, setSignedIn] = useState(false);
  useEffect(() => {
    login({ username: 'marina@example.com', password: 'abc12345' }).then(([, record]) => {
      if (record) dispatch(setBeneficiarioAndFotos(record));
      setSignedIn(Boolean(record));
    });
  }, [dispatch]);
  return isSignedIn;
}

function Attachments() {
  const strip = useRef<FotosAnexoHandle>(null);
  const uploader = useRef<ModalUploadHandle<{ id: number }, object>>(null);
  const changeUploader = useRef<ModalUploadAlteracaoCadastralHandle>(null);
  const [line, setLine] = useState<Line>('good');
  const [result, setResult] = useState('');
  const isSignedIn = useMember();

  async function upload() {
    if (!strip.current?.validate()) return;
    await prepare(line);
    const { listUploadFile } = strip.current;
    const finished = () => setResult('Enviado');
    uploader.current?.upload(listUploadFile, finished, () => setResult('Falhou'), { id: 1 });
  }

  function uploadChange() {
    if (!strip.current?.validate()) return;
    changeUploader.current?.upload(strip.current.listUpload, [3, 4]);
  }

  if (!isSignedIn) return null;
  return (
    <View style={flex}>
      <ScrollView contentContainerStyle={styles.page}>
        <Text weight="semibold">Já enviados</Text>
        <FotosAnexo initial={sent} readOnly />
        <Text weight="semibold">Novos</Text>
        <FotosAnexo max={5} modalInApp ref={strip} showImageButton showOrientacoes />
        <RadioButton<Line>
          label="Linha"
          onChange={setLine}
          options={[
            { label: 'Boa', value: 'good' },
            { label: 'Lenta', value: 'slow' },
            { label: 'Cai no segundo', value: 'dropped' },
          ]}
          position="horizontal"
          value={line}
        />
        <Button label="Enviar" onPress={upload} type="green" />
        <Button label="Enviar alteração cadastral" onPress={uploadChange} type="white" />
        <Text>{result}</Text>
        <Documents />
      </ScrollView>
      <ModalUpload ref={uploader} uploadFunction={send} />
      <ModalUploadAlteracaoCadastral
        idSolicitacao={7}
        onError={() => setResult('Falhou')}
        onUploaded={() => setResult('Enviado')}
        ref={changeUploader}
      />
      <Toaster />
      <AlertHost />
    </View>
  );
}

const field = { descricao: 'Estado civil', documentos: ['Certidão', 'RG'] };

function Documents() {
  const [isVisible, setVisible] = useState(false);
  const [fotos, setFotos] = useState<ArquivoAnexo[]>([{ uri: address('check-up.png') }]);

  async function add() {
    const foto = await getPicture();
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

export const Anexos: Section = {
  title: 'Anexos',
  Content: () => (
    <Stage>
      <Attachments />
    </Stage>
  ),
};

const styles = StyleSheet.create({ page: { gap: padding.padding, padding: padding.padding } });
