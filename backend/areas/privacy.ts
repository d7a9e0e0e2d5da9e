import { webPage } from '../pages';
import { asAnyone, type Resource } from '../router';

const PATH = '/politica-de-privacidade';

export const privacyPolicy = (origin: string) => `${origin}/api${PATH}`;

export const privacy: Resource[] = [
  asAnyone(`GET ${PATH}`, () =>
    webPage(
      'Política de privacidade',
      `<main>
        <h1>Como cuidamos dos seus dados</h1>
        <p>A Corvia usa os seus dados de cadastro e de saúde apenas para prestar os serviços do seu plano.</p>
        <p>Sua família só vê as suas informações se você permitir, e você pode retirar a permissão quando quiser.</p>
      </main>`,
    ),
  ),
];
