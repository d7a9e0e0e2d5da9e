export const ResResultadoExamesAtendimentosResultado = () => null;
