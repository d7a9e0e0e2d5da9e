import { refusal } from '../answers';
import { asAnyone, asMember, type Resource } from '../router';

const street = {
  logradouro: 'Avenida Beira-Mar',
  bairro: 'Praia do Canto',
  localidade: 'Vitória',
  uf: 'ES',
  ibge: '3205309',
  logradouros: [],
};

const town = {
  logradouro: '',
  bairro: '',
  localidade: 'Domingos Martins',
  uf: 'ES',
  ibge: '3201902',
  logradouros: [
    { logradouro: 'Rua das Hortênsias', codigo: '11', bairro: 'Centro' },
    { logradouro: 'Estrada da Pedra', codigo: '12', bairro: 'Vila Alta' },
  ],
};

const isUnknown = (cep: string) => cep.endsWith('999');
const addressOf = (cep: string) => (cep.endsWith('000') ? town : street);

/** A code that ends in 000 covers a whole town, one that ends in 999 doesn't exist. */
export const postalCodes: Resource[] = [
  asMember('GET /beneficiario/app/v1/cep/correios/{cep}', ({ params: { cep } }) => {
    if (isUnknown(cep)) throw refusal('BEN-21', 'CEP não encontrado.', 404);
    return addressOf(cep);
  }),

  // In place of the public service, which nobody may tell who is asking.
  asAnyone('GET /viacep/ws/{cep}/json', ({ params: { cep } }) => {
    if (isUnknown(cep)) return { erro: true };
    const { logradouro, localidade, uf } = addressOf(cep);
    return { cep: `${cep.slice(0, 5)}-${cep.slice(5)}`, logradouro, localidade, uf };
  }),
];
