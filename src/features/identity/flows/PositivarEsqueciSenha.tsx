import type { Maybe } from '@/core/maybe';
import { useNavigation, useParams } from '@/core/navigation';
import { positivacaoEsqueciSenha } from '../services';
import { PositivacaoFacial } from '../steps/PositivacaoFacial';

type Steps = {
  PositivarEsqueciSenha: { id: number };
  RecuperarSenha: { token?: Maybe<string> };
};

/** The face that stands for a forgotten password. */
export function PositivarEsqueciSenha() {
  const { id } = useParams<Steps, 'PositivarEsqueciSenha'>();
  const navigation = useNavigation<Steps>();

  return (
    <PositivacaoFacial
      onFaceScan={(foto, position) => positivacaoEsqueciSenha(foto, position, id)}
      onFinish={({ token }) => navigation.navigate('RecuperarSenha', { token })}
    />
  );
}
