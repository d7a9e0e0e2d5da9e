import { capitalizeFirstLetterOfWords, formatarNumber } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { nameOf } from '@/core/member';
import { useParams } from '@/core/navigation';
import { Content } from '@/ui/kit/Content';
import { InfoDestaque } from '@/ui/kit/InfoDestaque';
import { InfoItem } from '@/ui/kit/InfoItem';
import { ChargedAmount } from '../components/ChargedAmount';
import type { ExtratoCoparticipacaoRoutes } from './routes';
import { useWording } from './useWording';

const trimmed = (value: Maybe<string>) => String(value ?? '').trim();
const capitalized = (value: Maybe<string>) => capitalizeFirstLetterOfWords(trimmed(value));

export function Detalhe() {
  const { extrato } = useParams<ExtratoCoparticipacaoRoutes, 'DetalhesExtratoCoparticipacao'>();
  const wording = useWording();

  return (
    <Content title={wording.title}>
      <InfoDestaque label={wording.detailHeading} value={nameOf(extrato)} />
      <InfoItem label="Procedimento:" value={capitalized(extrato.descricao)} />
      <InfoItem label="Código:" value={capitalized(extrato.evento)} />
      <InfoItem label="Local:" value={capitalized(extrato.nomePrestador)} />
      <InfoItem label="Atendimento:" value={capitalized(extrato.atendimento)} />
      <InfoItem label="Quantidade:" value={formatarNumber(extrato.quantidade)} />
      <InfoItem label="Número do documento:" value={trimmed(extrato.doc)} />
      <ChargedAmount label={wording.detailValue} valor={extrato.valorCoparticipacao} />
    </Content>
  );
}
