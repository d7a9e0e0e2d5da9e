import { useLoad, usePress } from '@/core/hooks';
import { useParams } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { say } from '@/core/say';
import { useCartaoUsuario } from '@/core/slices';
import { type Campo, Form, type Renewable } from '@/forms/Form';
import { LeaveForm } from '@/forms/LeaveForm';
import { LoadToChange } from '@/forms/LoadToChange';
import { Content } from '@/ui/kit/Content';
import { HoldScreen } from '@/ui/kit/HoldScreen';
import { RespostasSalvas } from '../RespostasSalvas';
import { FORMULARIOS } from './formularios';
import type { ChaveSecao, RespostasSecao, SecaoPerfilSaude } from './records';
import type { AtributosPerfilSaudeRoutes } from './routes';
import { perfilSaudeIndex } from './secoes';
import { carregarPerfilSaude } from './services';
import { useKeptPerfil } from './usePerfilSaude';

const respostasDe = (secoes: SecaoPerfilSaude[], secao: ChaveSecao) =>
  secoes.find((each) => each.key === secao)?.data as RespostasSecao | undefined;

const comRespostas = (secoes: SecaoPerfilSaude[], secao: ChaveSecao, data: RespostasSecao) =>
  secoes.map((each) => (each.key === secao ? { ...each, key: secao, data } : each));

/** One section of the health profile, with the member's answers. */
export function Secao({ secao }: { secao: ChaveSecao }) {
  const isFemale = useCartaoUsuario()?.sexo === 'F';
  const campos = FORMULARIOS[secao].camposPara(isFemale);
  const { secoes: given } = useParams<AtributosPerfilSaudeRoutes, ChaveSecao>();
  const load = useLoad(carregarPerfilSaude, [], { ...useKeptPerfil(), given });

  return (
    <Content title={perfilSaudeIndex[secao]}>
      <LoadToChange
        load={load}
        read={(secoes) => (
          <RespostasSalvas campos={campos} respostas={respostasDe(secoes, secao) ?? {}} />
        )}
      >
        {(secoes) => (
          <Respostas
            campos={campos}
            load={load}
            onSaved={(data) => load.update?.((now) => comRespostas(now, secao, data))}
            respostas={respostasDe(secoes, secao)}
            secao={secao}
          />
        )}
      </LoadToChange>
    </Content>
  );
}

interface RespostasProps {
  campos: Campo[];
  secao: ChaveSecao;
  respostas: RespostasSecao | undefined;
  load: Renewable;
  onSaved: (respostas: RespostasSecao) => void;
}

/** Sends the section whole: also what isn't shown, and codes that this version doesn't know. */
function Respostas({ campos, secao, respostas = {}, load, onSaved }: RespostasProps) {
  const { evento, inserir } = FORMULARIOS[secao];
  const [save, isSaving] = usePress(inserir, {
    taken(_, sent) {
      onSaved(sent);
      say('success', 'Salvo com sucesso!');
    },
  });

  return (
    <Form
      campos={campos}
      initialState={respostas}
      load={load}
      onSubmit={(values) => {
        logEvent(evento);
        return save(values);
      }}
      submitButton={{ label: 'salvar', type: 'green' }}
    >
      <LeaveForm isSafe={isSaving} />
      <HoldScreen isSending when={isSaving} />
    </Form>
  );
}
