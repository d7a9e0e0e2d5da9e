import { useRef } from 'react';
import { useParams } from '@/core/navigation';
import type { ArquivoAnexo } from '@/forms/attachments/arquivoAnexo';
import { FotosAnexo, type FotosAnexoHandle } from '@/forms/attachments/FotosAnexo';
import { Content } from '@/ui/kit/Content';
import type { LiberacaoGuiaRoutes } from '../../routes';
import { attachmentsOf } from '../photos/guidePhotos';
import { StepIntro } from '../StepIntro';
import { StepsFooter } from '../StepsFooter';
import { useStep } from '../useStep';
import { DocumentosNecessarios } from './DocumentosNecessarios';

export function FormAnexos() {
  const { dados, put, footer, handOn } = useStep('FormAnexos');
  const { arrived } = useParams<LiberacaoGuiaRoutes, 'FormAnexos'>();
  const strip = useRef<FotosAnexoHandle>(null);
  const attachments = attachmentsOf(dados);
  const guidance = dados.singular?.instrucoesEnvioFoto ?? undefined;

  /** Those of the guide have their own step, and can't be taken back here. */
  const change = (next: (listed: ArquivoAnexo[]) => ArquivoAnexo[]) =>
    put((now) => {
      const ofGuide = now.fotosGuia?.map(({ uri }) => uri) ?? [];
      return { fotos: next(attachmentsOf(now)).filter(({ uri }) => !ofGuide.includes(uri)) };
    });

  return (
    <Content
      footer={
        <StepsFooter
          {...footer}
          disabled={attachments.length === 0}
          onPress={() => strip.current?.validate() && handOn()}
        />
      }
      title="Anexos"
    >
      <StepIntro text="Para agilizar o processo de análise da guia, anexe a documentação complementar abaixo" />
      {dados.automatizado && <DocumentosNecessarios procedimentos={dados.procedimentos} />}
      <FotosAnexo
        arrived={arrived}
        draft={{ data: attachments, put: change }}
        label="Anexar foto"
        modalInApp
        ref={strip}
        showOrientacoes={Boolean(guidance)}
        textOrientacoes={guidance}
      />
    </Content>
  );
}
