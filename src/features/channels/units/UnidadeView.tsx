import { type Routes, useParams } from '@/core/navigation';
import { Content } from '@/ui/kit/Content';
import { DadosUnidade } from './DadosUnidade';

/** One unit. */
export function UnidadeView() {
  const { unidade, tipo } = useParams<Routes, 'UnidadeView'>();

  return (
    <Content
      fixedBar
      title={tipo === 'ATENDIMENTO' ? 'UNIDADES DE ATENDIMENTO' : 'UNIDADES DE LABORATÓRIO'}
    >
      {unidade && <DadosUnidade unidade={unidade} />}
    </Content>
  );
}
