import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';

const Suporte = lazyComponent(() => import('./screens/Suporte'), 'Suporte');

export const signIn = {
  pages: { Suporte },
  signedOutPages: {
    AlterarEmail: lazyComponent(() => import('./recovery/AlterarEmailStack'), 'AlterarEmailStack'),
    Cadastro: lazyComponent(() => import('./registration/CadastroStack'), 'CadastroStack'),
    Entrar: lazyComponent(() => import('./screens/Entrar'), 'Entrar'),
    EsqueciSenha: lazyComponent(() => import('./recovery/EsqueciSenha'), 'EsqueciSenha'),
    EsqueciSenhaComPositivacaoStack: lazyComponent(
      () => import('./recovery/EsqueciSenhaComPositivacaoStack'),
      'EsqueciSenhaComPositivacaoStack',
    ),
    Suporte,
  },
} satisfies Feature;
