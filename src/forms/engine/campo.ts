import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Dia } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import type { CheckboxProps } from '../Checkbox';
import type { Cidade } from '../cities/cidades';
import type { DorSliderProps } from '../inputs/DorSlider';
import type { InputArrayProps } from '../inputs/InputArray';
import type { InputDateTimeProps } from '../inputs/InputDateTime';
import type { RadioButtonProps } from '../inputs/RadioButton';
import type { RadioCapsuleCustomProps, RadioCapsuleProps } from '../inputs/RadioCapsule';
import type { RatingProps } from '../inputs/Rating';
import type { SearchProps } from '../inputs/Search';
import type { SearchCityProps } from '../inputs/SearchCity';
import type { SelectProps } from '../inputs/Select';
import type { SwitchFieldProps } from '../inputs/SwitchField';
import type { TextInputProps } from '../TextInput';
import { isTextType, type TextType } from '../textTypes';
import type { Rule } from './rules';
import type { Values } from './values';

// biome-ignore lint/suspicious/noExplicitAny: options and items hold what their screen puts there
type Any = any;

/** What the form itself gives to each input. */
type Given = 'value' | 'onChange' | 'onClose' | 'type' | 'ref' | 'error';
type Settings<Props> = Omit<Props, Given> & {
  /** Puts the field into its error state once it was touched. */
  error?: unknown;
};

interface InputSettings extends Record<TextType, Settings<TextInputProps>> {
  checkbox: Settings<CheckboxProps>;
  date: Settings<InputDateTimeProps>;
  select: Settings<SelectProps<Any>>;
  search: Settings<SearchProps<Any>>;
  'search-city': Settings<SearchCityProps>;
  radio: Settings<RadioButtonProps<Any>>;
  'radio-capsule': Settings<RadioCapsuleProps<Any>>;
  'radio-capsule-custom': Settings<RadioCapsuleCustomProps<Any>>;
  rating: Settings<RatingProps>;
  'input-array': Settings<InputArrayProps> & Pick<InputArrayProps, 'value' | 'onChange'>;
  'slider-dor': Settings<DorSliderProps>;
  switch: Settings<SwitchFieldProps>;
  /** A ready element, drawn as it is. */
  component: ReactElement | null;
}

interface InputValues extends Record<Exclude<TextType, 'real'>, string> {
  /** The text "0" while nothing is typed. */
  real: number | '0';
  checkbox: boolean;
  date: Dia;
  select: Any;
  search: Any;
  'search-city': Cidade;
  radio: Any;
  'radio-capsule': Any;
  'radio-capsule-custom': Any;
  rating: number;
  'input-array': string[];
  'slider-dor': number;
  switch: boolean;
  component: unknown;
}

export type TipoCampo = keyof InputSettings | 'row' | 'group';

export interface FieldRule {
  name: string;
  /** "whenShown": only while `conditionToRender` shows the field; a hidden one passes. */
  required?: boolean | 'whenShown';
  /** Takes the place of the type's own rule. */
  validation?: Rule;
}

interface Common {
  /** A name, or a path into the values such as `enderecos[0].cep`. */
  field: string | FieldRule;
  conditionToRender?: (values: Values) => boolean;
}

type InputField<Type extends keyof InputSettings> = Common & {
  type: Type;
  props?: InputSettings[Type];
  /** Hears each new value before the form keeps it. */
  onChange?(value: InputValues[Type]): void;
  /** Names of the fields that a new value here leaves untrue: they are emptied. */
  clears?: readonly string[];
  /** A link away from the form, for who waits no longer: it can be pressed while that is sent. */
  leadsAway?: boolean;
};

export type InputCampo = { [Type in keyof InputSettings]: InputField<Type> }[keyof InputSettings];

export interface RowCampo extends Common {
  type: 'row';
  columns: readonly { campo: InputCampo; style?: StyleProp<ViewStyle> }[];
}

export interface GroupCampo extends Common {
  type: 'group';
  group: {
    campos: readonly InputCampo[];
    containerStyle?: StyleProp<ViewStyle>;
    fieldStyle?: StyleProp<ViewStyle>;
  };
}

/** One entry of a form. */
export type Campo = InputCampo | RowCampo | GroupCampo;

export const fieldName = ({ field }: Pick<Campo, 'field'>) =>
  typeof field === 'string' ? field : field.name;

export const isTextCampo = (campo: InputCampo): campo is InputField<TextType> =>
  isTextType(campo.type);

export interface Leaf {
  campo: InputCampo;
  isShown: (values: Values) => boolean;
}

const always = () => true;

/** The inputs of a list, those inside its rows and groups among them. */
export function leaves(campos: readonly Campo[], outer: Leaf['isShown'] = always): Leaf[] {
  return campos.flatMap((campo) => {
    const own = campo.conditionToRender;
    const isShown = own ? (values: Values) => outer(values) && own(values) !== false : outer;
    if (campo.type === 'row')
      return leaves(
        campo.columns.map((each) => each.campo),
        isShown,
      );
    if (campo.type === 'group') return leaves(campo.group.campos, isShown);
    return { campo, isShown };
  });
}

// The values that a list of fields gives

type InputsOf<C> = C extends { columns: readonly { campo: infer Inner }[] }
  ? Inner
  : C extends { group: { campos: readonly (infer Inner)[] } }
    ? Inner
    : C;

type NameOf<C> = C extends { field: infer Field extends string | FieldRule }
  ? Field extends FieldRule
    ? Field['name']
    : Field
  : never;

/** What is chosen is one of the options. */
type Chosen<C, Else> = C extends { props: { options: readonly { value: infer Value }[] } }
  ? Value
  : Else;

type ValueOf<C> = C extends { type: infer Type extends keyof InputValues }
  ? Chosen<C, InputValues[Type]> | (C extends { field: { required: true } } ? never : undefined)
  : never;

/** A record from elsewhere knows its options only as texts or numbers. */
type Plain<Value> = Value extends Dia
  ? Value
  : Value extends string
    ? string
    : Value extends number
      ? number
      : Value;

/** What a form begins with: values of its fields, or nothing yet. */
export type StartOf<Campos extends readonly Campo[]> =
  string extends NameOf<InputsOf<Campos[number]>>
    ? Values
    : { [C in InputsOf<Campos[number]> as NameOf<C>]?: Maybe<Plain<ValueOf<C>>> };

/** Known by name where the list is written out; a list made at run time gives any values. */
export type ValuesOf<Campos extends readonly Campo[]> =
  string extends NameOf<InputsOf<Campos[number]>>
    ? Values
    : { [C in InputsOf<Campos[number]> as NameOf<C>]: ValueOf<C> };
