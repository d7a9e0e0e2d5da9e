import type { ResTabProps } from '../home/ResUltimaAtualizacao';

export const ResResultadoExamesAtendimentosListagem = (_: ResTabProps) => null;
