import type { DadosNovaLiberacao } from '../record';

export function requestBody(dados: DadosNovaLiberacao, cartaoUsuario: string) {
  const { cartao, contato, solicitante, procedimentos = [] } = dados;
  const body = {
    cartaoUsuario,
    cartaoBeneficiario: cartao?.numero,
    nomeBeneficiario: cartao?.nome,
    contratoBeneficiario: cartao?.contrato,
    emailUsuario: contato?.email,
    celularUsuario: contato?.celular,
    codigoIbge: dados.cidade?.ibge,
    localRealizacao: dados.localRealizacao?.id,
    idTipoSolicitacaoAutorizacao: dados.tipoSolicitacao?.id,
    codigoSolicitante: solicitante?.conselhoNumero,
    conselhoSolicitante: solicitante?.conselho,
    nomeSolicitante: solicitante?.nome,
    ufSolicitante: solicitante?.conselhoUf,
    codigoPrestador: solicitante?.codigoPrestador,
    singularPrestador: solicitante?.singularPrestador,
    automatizado: dados.automatizado,
    indicacaoClinica: dados.indicacaoClinica,
    procedimentos: procedimentos.length
      ? procedimentos.map(({ codigo, descricao, erro, tabela, qtdeSolicitada }) =>
          present({ codigo, descricao: erro || descricao, tabela, qtdeSolicitada }),
        )
      : undefined,
  };
  return present(body);
}

/** What came as null is absent too, and stays out. */
const present = (record: object) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value != null));
