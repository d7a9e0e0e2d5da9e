/*
 * Shows the data sheet of one card as rows of label and value. The card number in the route params
 * is resolved to a card, whose number is then the argument of the request. `rowsOf` turns the
 * answer into the pairs that the list draws.
 */
import { useLoad } from '@/core/hooks';
import { useParams } from '@/core/navigation';
import { useSingular } from '@/core/slices';
import { InfoItem } from '@/ui/kit/InfoItem';
import { ListContent } from '@/ui/kit/ListContent';
import { Skeleton } from '@/ui/kit/Skeleton';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { rowsOf } from './dataSheet';
import type { ExtratoUtilizacaoRoutes } from './routes';
import { getDadosBeneficiario } from './services';
import { useCartao } from './useCartao';

export function DadosBeneficiario() {
  const cartao = useCartao(useParams<ExtratoUtilizacaoRoutes, 'DadosBeneficiario'>().cartao);
  const disqueAns = useSingular()?.disqueAns;
  // Without a card the arguments are a falsy value, not a list that holds undefined as the number.
  const sheet = useLoad(getDadosBeneficiario, cartao && [cartao.numero]);

  return (
    <ListContent
      above={<UserCardSelect initialValue={cartao} key={cartao?.numero} readOnly />}
      list={{ ...sheet, data: sheet.data && rowsOf(sheet.data, disqueAns) }}
      renderRow={([label, value]) => <InfoItem label={label} value={value} />}
      rowKey={([label]) => label}
      skeleton={<DadosBeneficiarioLoading />}
      title="Dados do beneficiário"
    />
  );
}

/**
 * One label and its value; five such pairs make ten blocks.
 */
const PAIR = [{ height: 20, width: '33%' as const }, { height: 20 }];

const DadosBeneficiarioLoading = () => <Skeleton blocks={[PAIR, PAIR, PAIR, PAIR, PAIR].flat()} />;
