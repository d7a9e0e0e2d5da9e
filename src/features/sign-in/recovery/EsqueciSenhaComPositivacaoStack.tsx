import { Flow, IntroPositivar, PositivarEsqueciSenha } from '@/features/identity/flows';
import { RecuperarSenha } from './RecuperarSenha';

/** A new password for somebody who is recognised by their face. */
export const EsqueciSenhaComPositivacaoStack = () => (
  <Flow
    steps={{
      IntroPositivar,
      PositivarEsqueciSenha,
      RecuperarSenha,
    }}
  />
);
