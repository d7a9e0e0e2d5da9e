const CITIES = {
  vitoria: { nome: 'Vitória', uf: 'ES', codigo: 3205309 },
  vilaVelha: { nome: 'Vila Velha', uf: 'ES', codigo: 3205200 },
  curitiba: { nome: 'Curitiba', uf: 'PR', codigo: 4106902 },
};

const at = (city: keyof typeof CITIES, bairro: string) => ({ bairro, municipio: CITIES[city] });

type Address = ReturnType<typeof at>;

const provider = (nome: string, specialties: number[], ...addresses: Address[]) => ({
  nome,
  nomeFantasia: nome,
  nomeOrdenacao: nome,
  enderecos: addresses.map((address) => ({ ...address, especialidades: specialties })),
});

const DISTRICTS = ['CENTRO', 'JARDIM DA PENHA', 'JARDIM CAMBURI', 'MARUÍPE'];

/** Vitória has more than a page of them. */
export const providers = [
  provider(
    'HOSPITAL AURORA',
    [10, 20],
    at('vitoria', 'PRAIA DO CANTO'),
    at('vitoria', 'PRAIA DO CANTO'),
    at('vitoria', 'SANTA LÚCIA'),
    at('vilaVelha', 'ITAPOÃ'),
    at('curitiba', 'BATEL'),
  ),
  provider('CLÍNICA SÃO LUCAS', [30], at('vitoria', 'BENTO FERREIRA'), at('curitiba', 'CENTRO')),
  provider('CENTRO DE DIAGNÓSTICO POR IMAGEM VALE VERDE', [10], at('vitoria', 'ENSEADA DO SUÁ')),
  ...Array.from({ length: 32 }, (_, unit) =>
    provider(`LABORATÓRIO HORIZONTE ${unit + 1}`, [], at('vitoria', DISTRICTS[unit % 4] ?? '')),
  ),
].map((each, index) => ({ id: index + 1, ...each }));
