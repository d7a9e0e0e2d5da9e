import { useRef } from 'react';
import { type Dia, dateBrToDate, toDia } from '@/core/format';
import { useInView, usePress } from '@/core/hooks';
import { isLasting } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { useNavigation, useParams } from '@/core/navigation';
import { say } from '@/core/say';
import { clock } from '@/platform/clock';
import type { AuthRoutes } from '../routes';
import { singularOf } from '../singularOf';
import { useCadastro } from './draft';
import type { CadastroRoutes } from './routes';
import { type CartaoLido, validarRegistroQRCode } from './services';

const HAS_ACCOUNT = 'SEG-11';

/** Before a card is tried again that nobody could answer for. */
const PAUSE = 2000;

const dayOf = (written: Maybe<string>): Dia | undefined => toDia(dateBrToDate(written));

/** Takes the codes that the camera reports, over and over, and goes on with the card they name. */
export function useCartaoReader() {
  const navigation = useNavigation<CadastroRoutes & Pick<AuthRoutes, 'Entrar'>>();
  const isInView = useInView();
  const { localizacao } = useParams<CadastroRoutes, 'QRCode'>();
  const { put, beginFor } = useCadastro();
  const lastCode = useRef('');
  const refusals = useRef(new Map<string, string>());

  function goOn({ numero, visitante, nome, nomeSocial, sexo, rede, plano, ...days }: CartaoLido) {
    beginFor(numero);
    const cartao = { cartao: numero, localizacao, nascimento: dayOf(days.nascimento) };
    if (!visitante) return navigation.navigate('ConfirmarDados', cartao);
    const lido = {
      ...cartao,
      codigoSingular: singularOf(numero),
      nome: (nomeSocial || nome)?.trim(),
      sexo: sexo ?? undefined,
      validade: dayOf(days.validade),
      rede: rede ?? undefined,
      plano: plano ?? undefined,
    };
    put(({ dados }) => ({ dados: { ...lido, ...dados } }));
    navigation.navigate('CadastroVisitante');
  }

  /** An answer that the member did not see: who comes back has the same card read again. */
  function forgetUnseen() {
    if (!isInView()) lastCode.current = '';
  }

  const [validate, isValidating] = usePress(
    (qrcode: string) => {
      lastCode.current = qrcode;
      return validarRegistroQRCode({ qrcode, localizacao });
    },
    {
      taken: forgetUnseen,
      done: goOn,
      undo: forgetUnseen,
      async failed(error, qrcode) {
        if (error.code === HAS_ACCOUNT) navigation.navigate('Entrar');
        if (isLasting(error)) return void refusals.current.set(qrcode, error.message);
        // The connection or the server failed, not the card.
        await clock.sleep(PAUSE);
        lastCode.current = '';
      },
    },
  );

  function read(qrcode: string) {
    if (qrcode !== lastCode.current) return void validate(qrcode);
    const message = refusals.current.get(qrcode);
    if (message) say('error', message);
  }

  return [read, isValidating] as const;
}
