import type { Prestador } from './records';

const especialidade = (id: number, descricao: string, tipo: string) => ({ id, descricao, tipo });

export const ana: Prestador = {
  id: 1,
  codigoPrestador: '77',
  codigoSingular: '0100',
  nome: 'ANA LIMA SERVICOS MEDICOS',
  nomeFantasia: 'ANA LIMA',
  tipoPrestador: { codigo: 1, descricao: 'Médico' },
  crm: '12345',
  ufCrm: 'ES',
  tipoRede: 1,
  redes: ['NA07', 'ES01'],
  icResidencia: 'SIM',
  prestadorEspecialidades: [
    { especialidade: especialidade(10, 'Cardiologia', 'E'), registro: '123' },
    { especialidade: especialidade(11, 'Ecocardiografia', 'A') },
    { especialidade: especialidade(12, 'Ergometria', 'A') },
  ],
  enderecos: [
    {
      logradouro: 'Rua Quinze',
      numero: '100',
      bairro: 'Centro',
      ddd: '27',
      fone1: '33334444',
      latitude: '-20.32',
      longitude: '-40.34',
      especialidades: [10],
    },
  ],
};

export const aurora: Prestador = {
  id: 2,
  nome: 'HOSPITAL AURORA',
  tipoPrestador: { codigo: 2, descricao: 'Hospital' },
  cpfCnpj: '11222333000181',
  diretor: 'BIA REIS',
  especialidades: [{ id: 50, descricao: 'Internação' }],
  enderecos: [
    { logradouro: 'Rua Lapa', latitude: -20.27, longitude: -40.28, especialidades: [30, 10, 99] },
    { logradouro: 'Rua Sem Mapa' },
  ],
};
