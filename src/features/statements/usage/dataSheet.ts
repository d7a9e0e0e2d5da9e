/*
 * Turns a member's data sheet into an ordered list of label and value pairs. Most rows are fixed
 * and stay even when their value is missing; the contract number and the grace periods appear only
 * when they have one. The screen uses the labels as row keys, so no two rows may share a label.
 * The product and the start date each appear twice, under different labels.
 */
import { formataCodigoANS } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import type { DataSheet } from './services';

const ANS_SITE = 'www.gov.br/ans';

/**
 * A tuple, so the screen can take label and value by position.
 */
type Row = [label: string, value: Maybe<string>];

/**
 * Returns a list of one row or none, which the caller spreads, so an absent value leaves no gap
 * behind.
 */
const unlessEmpty = (label: string, value: Maybe<string>): Row[] => (value ? [[label, value]] : []);

/**
 * Both 0 and a missing number of days drop the row. With 180 days the value reads "180 dias".
 */
const prazo = (kind: string, days: Maybe<number>) =>
  unlessEmpty(
    `Prazo máximo previsto no contrato para carência de procedimentos ${kind}`,
    days ? `${days} dias` : undefined,
  );

/** The rows of a member's data sheet. */
export const rowsOf = (
  { beneficiario, plano, operadora }: DataSheet,
  disqueAns: Maybe<string>,
): Row[] => [
  ['Nome', beneficiario?.nome],
  ['Data de nascimento', beneficiario?.nascimento],
  ['Número do Cartão Nacional de Saúde (CNS)', beneficiario?.cns],
  ['Número do Registro plano privado assistência à saúde na ANS', plano?.registroPlano],
  ['Segmentação Assistencial do Plano', plano?.segmentacaoDesc],
  ['Número de matrícula', beneficiario?.numero],
  ['Número do registro na ANS', formataCodigoANS(operadora?.registroAns)],
  ['Contato com a Operadora (SAC)', operadora?.contato],
  ['ANS (Disque ANS e endereço eletrônico)', `${ANS_SITE} - ${disqueAns ?? ''}`],
  ['Data do término da Cobertura Parcial Temporária (CPT)', plano?.cpt],
  ['Padrão de acomodação', plano?.acomodacaoDesc],
  ['Tipo de contratação', plano?.contratacaoDesc],
  ['Área de abrangência', plano?.areaDesc],
  ['Nome do Produto', plano?.produto],
  ['Nome Fantasia da Operadora', operadora?.fantasia],
  ['Data de ínicio da vigência do plano', plano?.inicioVigencia],
  ['Nome da pessoa jurídica contratante do plano', plano?.contratante],
  ['Nome do plano privado de assistência a saúde', plano?.produto],
  ...unlessEmpty('Número do contrato apólice', plano?.apolice),
  ['Informação sobre a regulamentação', plano?.regulamentadoDesc],
  ['Data da contratação do plano', plano?.dataContratacao],
  ['Data de inicio da cobertura contratual', plano?.inicioVigencia],
  ...prazo('ambulatoriais', plano?.prazoAmbulatorial),
  ...prazo('hospitalares', plano?.prazoHospitalar),
  ...prazo('parto a termo', plano?.prazoParto),
  ...prazo('odontológicos', plano?.prazoOdonto),
];
