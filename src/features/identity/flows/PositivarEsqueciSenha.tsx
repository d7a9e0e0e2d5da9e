import { outcomeOf } from '@/core/http';
import { useNavigation, useParams } from '@/core/navigation';
import { answered, FAILED } from '../answered';
import { positivacaoEsqueciSenha } from '../services';
import { PositivacaoFacial } from '../steps/PositivacaoFacial';

/** The face that stands for a forgotten password. */
export function PositivarEsqueciSenha() {
  const { id } = useParams<{ id: number }>();
  const navigation = useNavigation<{ RecuperarSenha: { token?: string } }>();

  return (
    <PositivacaoFacial
      onFaceScan={async (foto, position) => {
        const outcome = answered(await outcomeOf(positivacaoEsqueciSenha, foto, position, id));
        return outcome.ok && !outcome.data.token ? FAILED : outcome;
      }}
      onFinish={({ token }) => navigation.navigate('RecuperarSenha', { token })}
    />
  );
}
