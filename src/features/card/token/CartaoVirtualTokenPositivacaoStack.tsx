import { type Routes, useNavigation, useParams } from '@/core/navigation';
import { useAppDispatch } from '@/core/store';
import {
  Flow,
  FotoDocumento,
  IntroFotoDocumento,
  IntroPositivar,
  PositivacaoFacial,
  SelecionarTipoDocumento,
  storeEnrolment,
} from '@/features/identity/flows';
import { getTokenPositivacao } from '../services';
import { token } from '../slice';

/** The face check that issues a card's token. */
function PositivarTokenCartao() {
  const { cartao } = useParams<Routes, 'CartaoVirtualTokenPositivacao'>();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();

  function showToken() {
    const { routes } = navigation.getParent()?.getState() ?? { routes: [] };
    if (!routes.some(({ name }) => name === 'CartaoVirtual'))
      return navigation.navigate('Home', { abrirToken: cartao });
    const params = {
      cartao,
      screen: 'QRCode/Token',
      params: { cartao, abrirToken: cartao },
    } as const;
    const card = { screen: 'DetalhesCartaoVirtual', params } as const;
    navigation.navigate('CartaoVirtual', card, { pop: true });
  }

  return (
    <PositivacaoFacial
      onFaceScan={async (foto, position) => {
        const { numero } = cartao;
        const outcome = await getTokenPositivacao(numero, foto, position);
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
