import { accepted, outcomeOf } from '@/core/http';
import { type Routes, useNavigation, useParams } from '@/core/navigation';
import { useAppDispatch } from '@/core/store';
import { getTokenPositivacao, token } from '@/features/card';
import { FotoDocumento } from '../steps/FotoDocumento';
import { IntroFotoDocumento } from '../steps/IntroFotoDocumento';
import { IntroPositivar } from '../steps/IntroPositivar';
import { PositivacaoFacial } from '../steps/PositivacaoFacial';
import { SelecionarTipoDocumento } from '../steps/SelecionarTipoDocumento';
import { Flow } from './Flow';
import { storeEnrolment } from './storeEnrolment';

/** The face check that issues a card's token. */
function PositivarTokenCartao() {
  const { cartao } = useParams<Routes['CartaoVirtualTokenPositivacao']>();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();

  function showToken() {
    const { routes } = navigation.getParent()?.getState() ?? { routes: [] };
    if (!routes.some(({ name }) => name === 'CartaoVirtual'))
      return navigation.navigate('Home', { abrirToken: cartao });
    navigation.navigate('CartaoVirtual', {
      screen: 'DetalhesCartaoVirtual',
      params: { cartao, screen: 'QRCode/Token', params: { cartao, abrirToken: cartao } },
    });
  }

  return (
    <PositivacaoFacial
      onFaceScan={async (foto, position) => {
        const { numero } = cartao;
        const outcome = accepted(await outcomeOf(getTokenPositivacao, numero, foto, position));
        if (outcome.ok) {
          dispatch(token({ cartao: numero, token: outcome.data }));
          dispatch(storeEnrolment(outcome.data));
        }
        return outcome;
      }}
      onFinish={showToken}
    />
  );
}

export const CartaoVirtualTokenPositivacaoStack = () => (
  <Flow
    steps={{
      IntroFotoDocumento,
      SelecionarTipoDocumento,
      FotoDocumento,
      IntroPositivar,
      PositivarTokenCartao,
    }}
  />
);
