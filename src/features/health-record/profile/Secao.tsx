import { useState } from 'react';
import { useLoad, usePress } from '@/core/hooks';
import { useParams } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { say } from '@/core/say';
import { useCartaoUsuario } from '@/core/slices';
import { type Campo, Form } from '@/forms/Form';
import { LeaveForm } from '@/forms/LeaveForm';
import { Content } from '@/ui/kit/Content';
import { HoldScreen } from '@/ui/kit/HoldScreen';
import { LoadToChange } from '../LoadToChange';
import { RespostasSalvas } from '../RespostasSalvas';
import { FORMULARIOS } from './formularios';
import type { ChaveSecao, RespostasSecao, SecaoPerfilSaude } from './records';
import type { AtributosPerfilSaudeRoutes } from './routes';
import { perfilSaudeIndex } from './secoes';
import { carregarPerfilSaude } from './services';
import { useKeptPerfil } from './usePerfilSaude';

const respostasDe = (secoes: SecaoPerfilSaude[], secao: ChaveSecao) =>
  secoes.find((each) => each.key === secao)?.data as RespostasSecao | undefined;

/** One section of the health profile, with the member's answers. */
export function Secao({ secao }: { secao: ChaveSecao }) {
  const isFemale = useCartaoUsuario()?.sexo === 'F';
  const campos = FORMULARIOS[secao].camposPara(isFemale);
  const { secoes: given } = useParams<AtributosPerfilSaudeRoutes, ChaveSecao>();
  const load = useLoad(carregarPerfilSaude, [], { ...useKeptPerfil(), given, isBegun: true });

  return (
    <Content title={perfilSaudeIndex[secao]}>
      <LoadToChange
        load={load}
        read={(secoes) => (
          <RespostasSalvas campos={campos} respostas={respostasDe(secoes, secao) ?? {}} />
        )}
      >
        {(secoes) => (
          <Respostas campos={campos} respostas={respostasDe(secoes, secao)} secao={secao} />
        )}
      </LoadToChange>
    </Content>
  );
}

interface RespostasProps {
  campos: Campo[];
  secao: ChaveSecao;
  respostas: RespostasSecao | undefined;
}

/** Sends the section whole: also what isn't shown, and codes that this version doesn't know. */
function Respostas({ campos, secao, respostas = {} }: RespostasProps) {
  const { evento, inserir } = FORMULARIOS[secao];
  const [saved, setSaved] = useState<object>(respostas);
  const [save, isSaving] = usePress(inserir, {
    taken(_, sent) {
      setSaved(sent);
      say('success', 'Salvo com sucesso!');
    },
  });

  return (
    <Form
      campos={campos}
      initialState={respostas}
      onSubmit={(values) => {
        logEvent(evento);
        return save(values);
      }}
      submitButton={{ label: 'salvar', type: 'green' }}
    >
      <LeaveForm isSafe={isSaving} saved={saved} />
      <HoldScreen when={isSaving} />
    </Form>
  );
}
