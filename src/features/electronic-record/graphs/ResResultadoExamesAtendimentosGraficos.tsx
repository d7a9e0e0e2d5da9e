import type { ResTabProps } from '../home/ResUltimaAtualizacao';

export const ResResultadoExamesAtendimentosGraficos = (_: ResTabProps) => null;
