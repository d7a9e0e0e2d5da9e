/*
 * Builds the text that is shared for the ticked procedures, in the order given.
 */
import { APP_NAME } from '@/core/config';
import type { EventoGuiaFacil } from './services';

export const TITLE = 'Guia fácil';

/**
 * The last entry and the newline that join puts before it make three line breaks after each
 * procedure.
 */
const lines = ({ estrutura, descricao, codigo, motivosRacionalizacao }: EventoGuiaFacil) =>
  [
    `Resultado da pesquisa ${estrutura ?? ''}`,
    `Descrição: ${descricao ?? ''}`,
    `Código: ${codigo ?? ''}`,
    `Documentação mínima para a análise: ${motivosRacionalizacao ?? ''}`,
    '\n\n',
  ].join('\n');

export const sharedText = (eventos: EventoGuiaFacil[]) =>
  `${eventos.map(lines).join('')}Enviado pelo App ${APP_NAME}`;
