import type { Campo } from '@/forms/Form';
import { ArrowDown } from '@/ui/kit/ArrowDown';
import { categoriasAlergia, getAlergiasPorTipo } from '../profile/options';

/** Each category has allergies of its own to choose from. */
const criaFieldForm = (categoria: string): Campo => ({
  type: 'select',
  field: { name: 'valor', required: 'whenShown' },
  conditionToRender: ({ atributo }) => atributo === categoria,
  props: { label: 'Alergia', options: getAlergiasPorTipo(categoria), right: <ArrowDown /> },
});

/** What somebody is allergic to. An allergy of the former category would be a false one. */
export const categoriaEAlergia: Campo[] = [
  {
    type: 'select',
    field: { name: 'atributo', required: true },
    clears: ['valor'],
    props: { label: 'Categoria', options: categoriasAlergia, right: <ArrowDown /> },
  },
  ...categoriasAlergia.map(({ value }) => criaFieldForm(value)),
];
