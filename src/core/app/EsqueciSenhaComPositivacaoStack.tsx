import { Flow } from '@/features/identity/flows/Flow';
import { PositivarEsqueciSenha } from '@/features/identity/flows/PositivarEsqueciSenha';
import { IntroPositivar } from '@/features/identity/steps/IntroPositivar';
import { RecuperarSenha } from '@/features/sign-in/recovery/RecuperarSenha';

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
