/*
 * Shows one care line and lets acaoPossivel decide what the button at the bottom does. The copy
 * from the route is shown until getProgramaSaude has a newer one. A member who joins goes to an
 * invitation, found by procuraConvite or made by gerarConvite, or to the questionnaire or a page
 * of thanks. One who leaves gets a confirmation or the questionnaire.
 */
import { useEffect, useState } from 'react';
import { abbreviateWordWithFirstLetterFromSpacing } from '@/core/format';
import { useLoad, usePress } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { HTML } from '@/ui/kit/HTML';
import { Load } from '@/ui/kit/Load';
import { usePull } from '@/ui/kit/usePull';
import { Description } from '../Description';
import { getImagemUrl } from '../images';
import { ProgramaSaudeModalNoQuestionario } from './ProgramaSaudeModalNoQuestionario';
import { canJoin, canLeave } from './records';
import type { ProgramasSaudeRoutes } from './routes';
import { gerarConvite, getProgramaSaude, procuraConvite } from './services';
import { linhasCuidado } from './topics';

/** One care line, and the way into it or out of it. */
export function ProgramaSaudeDetails() {
  const navigation = useNavigation<ProgramasSaudeRoutes>();
  const { programaSaude: opened } = useParams<ProgramasSaudeRoutes, 'DetalhesProgramaSaude'>();
  const now = useLoad(getProgramaSaude, [opened.id], { of: linhasCuidado, given: opened });
  // Text, picture and button all read from this one value, so they change together when the load
  // brings a new copy.
  const programaSaude = now.data ?? opened;
  const { id, titulo, pathArquivoImagem, acaoPossivel } = programaSaude;
  const [isLeaving, setLeaving] = useState(false);

  const [generate, isGenerating] = usePress(gerarConvite, {
    done: (generated) => navigation.navigate('ConviteProgramaSaude', generated),
  });

  // An invitation may have come since the list was loaded, or not have come with it.
  const [join, isAsking] = usePress(procuraConvite, {
    // Only ADESAO with an invitation at hand goes to the invitation. Without one, or for another
    // way of joining, the questionnaire opens and takes along the invitation that was found, if
    // there is one.
    done(convite) {
      if (acaoPossivel === 'ADESAO' && convite)
        navigation.navigate('ConviteProgramaSaude', convite);
      else
        navigation.navigate('QuestionarioProgramaSaude', {
          programaSaude: { ...programaSaude, convite },
        });
    },
  });

  // If the member can neither join nor leave, there is no button and no event.
  const isOffered = canJoin(acaoPossivel) || canLeave(acaoPossivel);
  // Logs an offer when it first shows and again if a reload changes the action, but not on each
  // render.
  useEffect(() => {
    if (!isOffered) return;
    const action = abbreviateWordWithFirstLetterFromSpacing(acaoPossivel?.toLowerCase());
    logEvent(`zl_linhaCuid_${action}`);
  }, [isOffered, acaoPossivel]);

  function goOn() {
    // The order matters: the particular actions come before canJoin, which would send those it
    // also covers off to look for an invitation. The last branch is left for leaving with a
    // questionnaire, because the button exists only for joining or leaving.
    if (acaoPossivel === 'DESLIGAMENTO_SEM_QUESTIONARIO') setLeaving(true);
    else if (acaoPossivel === 'ADESAO_SEM_QUESTIONARIO') void generate(id);
    else if (acaoPossivel === 'AGRADECIMENTO_INTERESSE')
      navigation.navigate('AgradecimentoProgramaSaude', { programaSaude });
    else if (canJoin(acaoPossivel)) void join(id, opened.convite);
    else navigation.navigate('QuestionarioProgramaSaude', { programaSaude });
  }

  // Load gets programaSaude in place of the load's own data, so the description from the route can
  // show while the newer copy is missing.
  return (
    <>
      <Description
        button={
          isOffered
            ? {
                label: canJoin(acaoPossivel) ? 'QUERO PARTICIPAR' : 'DEIXAR DE PARTICIPAR',
                loading: isGenerating || isAsking,
                onPress: goOn,
                type: canJoin(acaoPossivel) ? 'green' : 'lightGreen',
              }
            : undefined
        }
        image={getImagemUrl(pathArquivoImagem)}
        refreshControl={usePull(now)}
        subtitle={titulo}
        title="Linha de Cuidado"
      >
        <Load load={{ ...now, data: programaSaude }}>
          {({ descricao }) => <HTML source={{ html: descricao }} />}
        </Load>
      </Description>
      <ProgramaSaudeModalNoQuestionario
        idPrograma={id}
        isVisible={isLeaving}
        onClose={() => setLeaving(false)}
      />
    </>
  );
}
