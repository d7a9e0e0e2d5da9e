import { useRef } from 'react';
import type { Beneficiario } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { followRecord, getBeneficiario } from '@/core/session';
import { setBeneficiarioAndFotos, setCheckin } from '@/core/slices';
import { useAppDispatch } from '@/core/store';
import type { ConfirmacaoRoutes } from '../routes';
import { FAILURES, isDue, positivacaoCadastro } from '../services';
import { PositivacaoFacial } from '../steps/PositivacaoFacial';
import { useIsBlocking } from './useIsBlocking';

const isBlocked = ({ usuario }: Beneficiario) =>
  usuario?.bloqueadoPorTentativasPositivacao === true;

/** The face that goes with the document sent before. */
export function PositivarDocumento() {
  const navigation = useNavigation<ConfirmacaoRoutes>();
  const dispatch = useAppDispatch();
  const isBlocking = useIsBlocking();
  /** Once stored it opens the app, so it waits until the member has read that all went well. */
  const record = useRef<Beneficiario>(undefined);

  /** Too many tries. False where the member would not see that they are blocked. */
  async function block() {
    if (!isBlocking) {
      navigation.navigate('AprovacaoPendente');
      return true;
    }
    const record = await followRecord(isBlocked);
    return record.ok && isBlocked(record.data);
  }

  return (
    <PositivacaoFacial
      onError={async (prefix) => prefix === FAILURES.tentativasEsgotadas && block()}
      onFaceScan={async (foto, position) => {
        const outcome = await positivacaoCadastro(foto, position);
        if (!outcome.ok) return outcome;
        if (isBlocking) {
          const reloaded = await getBeneficiario(undefined, true);
          record.current = reloaded.ok && !isDue(reloaded.data) ? reloaded.data : undefined;
        }
        dispatch(setCheckin(outcome.data));
        return outcome;
      }}
      onFinish={() =>
        record.current
          ? dispatch(setBeneficiarioAndFotos(record.current))
          : navigation.navigate('ConfirmacaoIdentidade', { lacksRecord: isBlocking })
      }
    />
  );
}
