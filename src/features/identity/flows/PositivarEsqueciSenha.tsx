import type { Maybe } from '@/core/maybe';
import { useNavigation, useParams } from '@/core/navigation';
import { positivacaoEsqueciSenha } from '../services';
import { PositivacaoFacial } from '../steps/PositivacaoFacial';

/** The face that stands for a forgotten password. */
export function PositivarEsqueciSenha() {
  const { id } = useParams<{ id: number }>();
  const navigation = useNavigation<{ RecuperarSenha: { token?: Maybe<string> } }>();

  return (
    <PositivacaoFacial
      onFaceScan={(foto, position) => positivacaoEsqueciSenha(foto, position, id)}
      onFinish={({ token }) => navigation.navigate('RecuperarSenha', { token })}
    />
  );
}
