import { useRef, useState } from 'react';
import { FotosAnexo, type FotosAnexoHandle } from '@/forms/attachments/FotosAnexo';
import { Content } from '@/ui/kit/Content';
import { StepIntro } from '../StepIntro';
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
      <StepIntro text="Para agilizar o processo de análise da guia, anexe a documentação complementar abaixo" />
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
