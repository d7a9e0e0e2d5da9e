import type { Campo } from '@/forms/Form';
import { ArrowDown } from '@/ui/kit/ArrowDown';
import { CardInfo } from './CardInfo';
import type { Opcao } from './options';

// A code spells its question and the choice, so each kind of question has its endings.

const opcoes = (codigo: string, finais: Record<string, string>): Opcao[] =>
  Object.entries(finais).map(([final, label]) => ({ label, value: `${codigo}_${final}` }));

const escolha = (field: string, label: string, options: Opcao[]) =>
  ({ type: 'select', field, props: { label, options } }) satisfies Campo;

const caixas = (field: string, label: string, options: Opcao[]) =>
  ({ type: 'radio-capsule-custom', field, props: { label, options } }) satisfies Campo;

const simNao = (field: string, label: string, codigo: string) =>
  caixas(field, label, opcoes(codigo, { sim: 'Sim', nao: 'Não' }));

/** Who of the family has a disease. */
const naFamilia = (field: string, label: string, codigo: string) =>
  escolha(
    field,
    label,
    opcoes(codigo, {
      ninguem: 'Ninguém',
      voce: 'Você',
      pais_avos: 'Pais ou avós',
      voce_pais_avos: 'Você e pais ou avós',
    }),
  );

const cirurgia = (field: string, label: string, codigo: string): Campo => ({
  type: 'select',
  field,
  props: {
    label,
    options: opcoes(codigo, {
      nunca: 'Nunca',
      menos_um_ano: 'Há menos de 1 ano',
      mais_um_ano: 'Há mais de 1 ano',
      mais_cinco_anos: 'Há mais de 5 anos',
    }),
    right: <ArrowDown />,
  },
});

const textos = (field: string, label: string): Campo => ({
  type: 'input-array',
  field,
  props: { label },
});

const aviso = (description: string): Campo => ({
  type: 'component',
  field: 'cabecalho',
  props: <CardInfo description={description} />,
});

const paraMulheres = (isFemale: boolean, campo: Campo): Campo => ({
  ...campo,
  conditionToRender: () => isFemale,
});

export const habitosVida = (isFemale: boolean): Campo[] => [
  simNao('fumante', 'É fumante?', 'fumante'),
  paraMulheres(isFemale, simNao('gestante', 'É gestante?', 'gestante')),
  escolha(
    'bebidaAlcoolica',
    'Consome bebida alcoólica?',
    opcoes('bebida_alcoolica', {
      nunca: 'Nunca',
      diariamente: 'Diariamente',
      menos_quatro_vezes_mes: 'Menos de 4 vezes ao mês',
      duas_vezes_tres_vezes_semana: 'De 2 a 3 vezes na semana',
      tres_vezes_cinco_vezes_semana: 'De 3 a 5 vezes na semana',
    }),
  ),
  escolha(
    'consumoFrutaVerdura',
    'Consome frutas e verduras?',
    opcoes('consumo_fruta_verduras', CONSUMO),
  ),
  escolha(
    'consumoGorduraAcucar',
    'Consome gorduras e açúcares?',
    opcoes('consumo_gordura_acucar', CONSUMO),
  ),
  simNao('sonoReparador', 'Tem sono reparador?', 'sono_reparador'),
  simNao('doadorSangue', 'Você é doador de sangue?', 'doador_sangue'),
  simNao('doadorOrgaos', 'Você é doador de órgãos?', 'doador_orgaos'),
  escolha(
    'atividadeFisica',
    'Pratica atividade física?',
    opcoes('atividade_fisica', {
      nao_pratica: 'Não pratico',
      uma_tres_semana: '1 a 3 vezes por semana',
      mais_tres_semana: 'Mais de 3 vezes por semana',
    }),
  ),
  simNao(
    'atividadesVidaDiariaBasica',
    'Você precisa de apoio para fazer alguma atividade diária?',
    'atividades_vida_diaria_basica',
  ),
  simNao(
    'atividadesVidaDiariaInstrumental',
    'Você precisa de apoio para fazer alguma atividades instrumentais da vida diária?',
    'atividades_vida_diaria_instrumental',
  ),
  caixas(
    'avaliacaoPessoalSaude',
    'Como você avalia sua saúde?',
    opcoes('avaliacao_pessoal_saude', {
      ruim: 'Ruim',
      regular: 'Regular',
      boa: 'Boa',
      otima: 'Ótima',
    }),
  ),
];

const CONSUMO = {
  uma_vez_semana: '1 vez por semana',
  diariamente: 'Diariamente',
  duas_vezes_tres_vezes_dia: 'De 2 a 3x por dia',
  mais_tres_vezes_dia: 'Mais de 3x ao dia',
};

const TEVE_CANCER = ['doenca_cancer_voce', 'doenca_cancer_voce_pais_avos'];

export const historicoDoencas = (): Campo[] => [
  aviso('Você, seus pais ou avós possuem alguma das doenças abaixo:'),
  simNao('ansiedadeDepressao', 'Ansiedade/Depressão', 'ansiedade_depressao'),
  naFamilia('hipertensao', 'Hipertensão arterial', 'doenca_hipertensao'),
  naFamilia('diabetes', 'Diabetes', 'doenca_diabetes'),
  naFamilia('doencaRenal', 'Doença renal crônica', 'doenca_renal'),
  naFamilia('doencaCardiaca', 'Doença cardíaca', 'doenca_cardiaca'),
  naFamilia('doencaRespiratoria', 'Doença respiratória', 'doenca_respiratoria'),
  naFamilia('acidenteVascular', 'Acidente vascular', 'doenca_acidente_vascular'),
  naFamilia('cancer', 'Câncer', 'doenca_cancer'),
  naFamilia(
    'cancerMamaOvarioProstata',
    'Câncer de mama, ovário ou próstata',
    'cancer_mama_ovario_prostata',
  ),
  naFamilia('cancerIntestino', 'Câncer de intestino', 'cancer_intestino'),
  {
    ...escolha(
      'cancerTempoAlta',
      'Tempo de alta do câncer',
      opcoes('cancer_tempo_alta', {
        tratamento: 'Em tratamento',
        menos_um_ano: 'Alta do tratamento há menos de 1 ano',
        um_cinco_anos: 'Alta do tratamento entre 1 e 5 anos',
        mais_cinco_anos: 'Alta do tratamento há mais de 5 anos',
      }),
    ),
    conditionToRender: ({ cancer }) => TEVE_CANCER.includes(cancer as string),
  },
  naFamilia(
    'colesterolTriglicerideosAlto',
    'Colesterol/triglicerídeos alto',
    'colesterol_triglicerideos_alto',
  ),
  textos('doencasRarasSindromes', 'Doenças raras/síndromes'),
];

export const historicoCirurgias = (): Campo[] => [
  aviso('Nos últimos anos você fez alguma das cirurgias abaixo:'),
  cirurgia('cirurgiaNeurologica', 'Neurológica', 'cirurgia_neurologica'),
  cirurgia('cirurgiaCardiaca', 'Cardíaca', 'cirurgia_cardiaca'),
  cirurgia('cirurgiaBariatrica', 'Bariátrica', 'cirurgia_bariatrica'),
  cirurgia('cirurgiaCancer', 'Câncer', 'cirurgia_cancer'),
  cirurgia('cirurgiaOrtopedica', 'Ortopédica', 'cirurgia_ortopedica'),
  cirurgia('cirurgiaRenal', 'Renal', 'cirurgia_renal'),
  textos('outrasCirurgias', 'Outras cirurgias'),
];

export const usoMedicinal = (): Campo[] => [
  // The question's name is spelled as the back end has it.
  simNao('insolinoDependente', 'Insulino dependente', 'insulino_dependente'),
  simNao(
    'medicamentoHipertensao',
    'Usa medicamento para hipertensão?',
    'uso_medicamento_hipertensao',
  ),
  simNao(
    'medicamentoAnsiedadeDepressao',
    'Usa medicamento para ansiedade / depressão?',
    'uso_medicamentos_ansiedade_depressao',
  ),
  simNao('medicamentoDormir', 'Usa medicamento para dormir?', 'uso_medicamentos_dormir'),
  escolha(
    'qtdMedicamentosEmUso',
    'Qual a quantidade de uso de medicamentos diária?',
    opcoes('uso_medicamentos_quantidade', {
      um: '1',
      dois_cinco: 'Entre 2 e 5',
      seis_dez: 'Entre 6 e 10',
      mais_dez: 'Mais de 10',
    }),
  ),
];

export const historicoExames = (isFemale: boolean): Campo[] => [
  escolha(
    'tipoSanguineo',
    'Tipo sanguíneo',
    opcoes('tipo_sanguineo', {
      a_positivo: 'A+',
      a_negativo: 'A-',
      ab_positivo: 'AB+',
      ab_negativo: 'AB-',
      b_positivo: 'B+',
      b_negativo: 'B-',
      o_positivo: 'O+',
      o_negativo: 'O-',
    }),
  ),
  simNao(
    'exameRotinaPeriodico',
    'Você realiza seus exames de rotina periodicamente pelo menos 1x ao ano?',
    'exames_rotina_periodico',
  ),
  aviso('No último ano você realizou algum dos exames abaixo?'),
  simNao('glicemia', 'Glicemia', 'exame_glicemia'),
  simNao('colesterol', 'Colesterol', 'exame_colesterol'),
  simNao('triglicerideos', 'Triglicerídeos', 'exame_triglicerideos'),
  simNao('sangueOcultoFezes', 'Sangue oculto nas fezes', 'exame_sangue_oculto_fezes'),
  paraMulheres(isFemale, simNao('mamografia', 'Mamografia', 'exame_mamografia')),
  paraMulheres(isFemale, simNao('papanicolau', 'Papanicolau', 'exame_papanicolau')),
  simNao('pressao24horas', 'Monitoramento de pressão 24h', 'exame_pressao_24_horas'),
  simNao('consultaMedica', 'Costuma realizar consulta médica periodicamente?', 'consulta_medica'),
  aviso('Informe abaixo os resultados dos seus últimos exames.'),
  escolha(
    'faixaPressaoArterial',
    'Faixa de pressão arterial',
    opcoes('faixa_pressao_arterial', {
      normal: 'Normal, valores menores ou iguais a 120/80',
      aumentada: 'Discretamente aumentada, até 139/ 89',
      alta: 'Pressão alta, até 159/99',
      muito_alta: 'Pressão muito alta, acima 160/100',
      nao_sei: 'Não sei',
    }),
  ),
  escolha(
    'resultadoHDL',
    'Resultado do seu último exame de HDL',
    opcoes('resultado_hdl', {
      normal: 'Normal (>= 35 mg/dL)',
      alterado: 'Alterado (< 35 mg/dL)',
      sem_valor: 'Não sei',
    }),
  ),
  escolha(
    'resultadoLDL',
    'Resultado do seu último exame de LDL',
    opcoes('resultado_ldl', {
      normal: 'Normal (< 160 mg/dL)',
      alterado: 'Alterado (>= 160 mg/dL)',
      sem_valor: 'Não sei',
    }),
  ),
  escolha(
    'resultadoTriglicerides',
    'Resultado do seu último exame de triglicérides',
    opcoes('resultado_triglicerides', {
      desejavel: 'Desejável (< 150 mg/dL)',
      limitrofe: 'Limítrofe (150-200 mg/dL)',
      aumentado: 'Aumentado (200-500 mg/dL)',
      alto_risco: 'Alto risco (>= 500 mg/dL)',
      sem_valor: 'Não sei',
    }),
  ),
];
