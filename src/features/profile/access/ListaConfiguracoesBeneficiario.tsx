import { useLoad, usePress } from '@/core/hooks';
import type { Configuracao } from '@/core/member';
import { say } from '@/core/say';
import { SwitchRow } from '@/ui/kit/SwitchRow';
import { saveConfiguracao, usePermissoesConfiguracao } from './acessoDependente';
import { useAceite } from './useAceite';
import { loadTermoTitular } from './useTermo';

/** A switch for each setting that the cooperative offers. */
export function ListaConfiguracoesBeneficiario({ borderTop }: { borderTop: boolean }) {
  const { configuracoes, permissaoAcessoDependente } = usePermissoesConfiguracao();

  return configuracoes?.map((setting, index) => (
    <ItemConfiguracao
      borderTop={borderTop || index > 0}
      key={setting.configuracao}
      needsTerm={setting === permissaoAcessoDependente}
      setting={setting}
    />
  ));
}

interface ItemConfiguracaoProps {
  setting: Configuracao;
  needsTerm: boolean;
  borderTop: boolean;
}

function ItemConfiguracao({ setting, needsTerm, borderTop }: ItemConfiguracaoProps) {
  const { configuracao, descricao, valor } = setting;
  const isOn = String(valor) === 'true';
  const termo = useLoad(loadTermoTitular, needsTerm && []).data;

  const taken = () => say('success', 'Alterado com sucesso.');
  const [turnOn, isTurningOn] = usePress(() => saveConfiguracao(configuracao, true), { taken });
  const [turnOff, isTurningOff] = usePress(() => saveConfiguracao(configuracao, false), {
    taken,
  });
  const aceite = useAceite({ termo, load: loadTermoTitular, onAccept: () => turnOn() });
  const askOrTurnOn = needsTerm ? aceite.ask : turnOn;

  return (
    <>
      <SwitchRow
        borderTop={borderTop}
        isBusy={aceite.isLoading || isTurningOn || isTurningOff}
        // By what is saved: it stands on while the term opens, and a second press takes nothing back.
        onChange={isOn ? turnOff : askOrTurnOn}
        title={descricao || configuracao}
        value={aceite.isAsking || isTurningOn || isOn}
      />
      {aceite.modal}
    </>
  );
}
