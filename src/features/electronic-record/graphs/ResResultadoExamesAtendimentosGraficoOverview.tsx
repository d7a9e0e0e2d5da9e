export const ResResultadoExamesAtendimentosGraficoOverview = () => null;
