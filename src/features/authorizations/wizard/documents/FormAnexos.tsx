import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FotosAnexo, type FotosAnexoHandle } from '@/forms/attachments/FotosAnexo';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { StepsFooter } from '../StepsFooter';
import { useStep } from '../useStep';
import { DocumentosNecessarios } from './DocumentosNecessarios';

export function FormAnexos() {
  const { dados, footer, handOn } = useStep('FormAnexos');
  const strip = useRef<FotosAnexoHandle>(null);
  const [isEmpty, setEmpty] = useState(!dados.fotos?.length);
  const guidance = dados.singular?.instrucoesEnvioFoto ?? undefined;

  function goOn() {
    if (strip.current?.validate()) handOn({ fotos: strip.current.listUploadFile });
  }

  return (
    <Content footer={<StepsFooter {...footer} disabled={isEmpty} onPress={goOn} />} title="Anexos">
      <Text look="instruction" style={styles.instruction}>
        Para agilizar o processo de análise da guia, anexe a documentação complementar abaixo
      </Text>
      {dados.automatizado && <DocumentosNecessarios procedimentos={dados.procedimentos} />}
      <FotosAnexo
        initialListUpload={dados.fotos}
        label="Anexar foto"
        modalInApp
        onChange={(uris) => setEmpty(uris.length === 0)}
        ref={strip}
        showOrientacoes={Boolean(guidance)}
        textOrientacoes={guidance}
      />
    </Content>
  );
}

const styles = StyleSheet.create({ instruction: { marginBottom: space.m } });
