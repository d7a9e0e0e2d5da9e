import { formParamsOf, OPCOES_GUIA_MEDICO, type OpcaoGuiaMedico } from '../home/options';
import { rulesOf } from './rules';

const { urgencia, hospitais, medicos, profissionais, clinicas } = OPCOES_GUIA_MEDICO;
const ANY = { id: 0, codigo: 0 };
const PEDIATRIA = { id: 20, codigo: 20 };
const REQUIRED = 'Campo obrigatório';
const SERVICE = 'Especifique um serviço';

const one = [{ opcao: 'Clinicas', bairro: true, especialidade: true }];
const two = [...one, { opcao: 'Urgencia_Emergencia', nome: true }];

test.each<[string, OpcaoGuiaMedico, typeof two, object, string[]]>([
  ['hospitals need more than a city', hospitais, [], {}, [SERVICE]],
  ['so do doctors', medicos, [], {}, ['Especifique uma especialidade']],
  ['and the joint option', profissionais, [], {}, ['Especifique uma especialidade/serviço']],
  ['a name will do', hospitais, [], { nome: 'Aurora' }, []],
  ['but not two letters', hospitais, [], { nome: 'Au ' }, ['Informe o nome', SERVICE]],
  ['unless beside a neighbourhood', hospitais, [], { nome: 'Au', bairro: 'Sé 1' }, []],
  ['or a specialty', medicos, [], { bairro: 'Sé', especialidade: PEDIATRIA }, []],
  ['clinics need a city alone', clinicas, [], { nome: 'A' }, []],
  ['a single rule is none', clinicas, one, {}, []],
  ['a rule requires each marked field', clinicas, two, { nome: 'Lucas' }, [REQUIRED, SERVICE]],
  [
    'of three letters',
    clinicas,
    two,
    { bairro: 'Sé', especialidade: PEDIATRIA },
    ['Informe o bairro'],
  ],
  ['rules that leave an option out demand nothing', hospitais, two, {}, []],
  ['urgencies follow no rule', urgencia, two, {}, []],
])('%s', (_, tipo, regras, given, expected) => {
  const values: Record<string, unknown> = { especialidade: ANY, ...given };
  const rules = Object.entries(rulesOf(formParamsOf(tipo, { filtroRede: false }, regras)));
  expect(rules.flatMap(([name, rule]) => rule(values[name], values) ?? [])).toEqual(expected);
});
