import { usePress } from '@/core/hooks';
import { refreshToken } from '@/core/http';
import { say } from '@/core/say';
import { setPilotoPositivacaoFacial, useUsuario } from '@/core/slices';
import { dispatch } from '@/core/store';
import { adesaoPilotoPositivacao } from '@/features/identity';
import { SwitchRow } from '@/ui/kit/SwitchRow';

const NOT_SAVED = 'Não foi possível salvar sua prefeeência, tente novamente.';

export function AtivarPilotoReconhecimentoFacial({ borderTop }: { borderTop: boolean }) {
  const takesPart = useUsuario()?.beneficiarioPilotoPositivacao === true;

  const [change, isBusy] = usePress(adesaoPilotoPositivacao, {
    async taken({ beneficiarioPilotoPositivacao }, joins) {
      // The back end flips what it holds, which another phone may have changed.
      dispatch(setPilotoPositivacaoFacial(beneficiarioPilotoPositivacao ?? joins));
      // The pilot's features come with the token.
      const renewed = await refreshToken().catch(() => {});
      if (renewed) say('success', 'Configuração salva com sucesso.');
    },
    failed: ({ isUnknown }) => void (isUnknown || say('error', NOT_SAVED)),
  });

  return (
    <SwitchRow
      borderTop={borderTop}
      isBusy={isBusy}
      onChange={change}
      subtitle="Quero participar do piloto da positivação facial"
      title="Positivação facial"
      value={takesPart}
    />
  );
}
