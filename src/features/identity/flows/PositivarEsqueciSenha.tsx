import { accepted, outcomeOf } from '@/core/http';
import { useNavigation, useParams } from '@/core/navigation';
import { positivacaoEsqueciSenha } from '../services';
import { PositivacaoFacial } from '../steps/PositivacaoFacial';

/** The face that stands for a forgotten password. */
export function PositivarEsqueciSenha() {
  const { id } = useParams<{ id: number }>();
  const navigation = useNavigation<{ RecuperarSenha: { token?: string } }>();

  return (
    <PositivacaoFacial
      onFaceScan={async (foto, position) =>
        accepted(await outcomeOf(positivacaoEsqueciSenha, foto, position, id), ({ token }) => token)
      }
      onFinish={({ token }) => navigation.navigate('RecuperarSenha', { token })}
    />
  );
}
