import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { digitsOf } from '@/core/format';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { usePermission } from '@/core/permissions';
import {
  atMost,
  type Campo,
  type FormHandle,
  REQUIRED,
  type Rule,
  unlessOnFile,
} from '@/forms/Form';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { CAPITALS } from './personalFields';
import type { DadosCadastro, EnderecoCadastro } from './records';
import { useCepLookup } from './useCepLookup';
import { phoneEntry, type ValoresEndereco } from './values';

/** A record that says nothing of it, such as the fields of a correction, may be edited throughout. */
const isEditable = ({ editavel }: DadosCadastro, address: EnderecoCadastro) =>
  editavel == null || (editavel && (address.editavel === true || address.editavel === null));

/** A postal code names the street, unless it covers a whole city. */
const leavesStreetOpen = ({ cep }: EnderecoCadastro) => !cep || digitsOf(cep).endsWith('000');

/** An address of the record with its name in the form. */
interface Named {
  name: string;
  address: EnderecoCadastro;
}

const cepRule = unlessOnFile('cep');
const phoneRule = unlessOnFile('any-phone');
const LONGEST_NUMBER = 5;
const numberRule = atMost(LONGEST_NUMBER);
const needed = (value?: string | number) => (value == null ? REQUIRED : undefined);

/** The fields of the record's addresses by their names, which follow the postal codes typed into them. */
export function useAddressFields(
  item: DadosCadastro,
  names: string[],
  form: RefObject<FormHandle | null>,
  isAutomatic: boolean,
) {
  const showsDependants = usePermission(F.FUNC_ATUALIZACAO_CADASTRAL_MOSTRAR_END_DEPENDENTES);
  const offersStreets = usePermission(F.FUNC_CEP_GENERICO);
  // The fields of a correction don't say whose they are.
  const isShown = item.titular !== false || showsDependants;
  const addresses = names.flatMap((name, index) => {
    const address = isShown && item.enderecos?.[index];
    return address ? [{ name, address }] : [];
  });
  const { lookups, lookUp, fill } = useCepLookup(form);

  function isStreetOpen({ name, address }: Named) {
    const { found, hasFailed } = lookups[name] ?? {};
    if (found) return !hasFailed && !found.logradouro;
    return isEditable(item, address) && (item.editavel == null || leavesStreetOpen(address));
  }

  function streetField(named: Named): Campo {
    const { found } = lookups[named.name] ?? {};
    const field = `${named.name}.endereco`;
    const streets = offersStreets && !found?.logradouro ? found?.logradouros : undefined;

    if (streets?.length) {
      const options = streets.map(({ logradouro }) => ({ label: logradouro, value: logradouro }));
      return {
        type: 'select',
        field,
        props: { label: 'Endereço', open: true, options },
        onChange(chosen) {
          const street = streets.find(({ logradouro }) => logradouro === chosen);
          fill(named.name, { codigoEndereco: street?.codigo ?? '', bairro: street?.bairro ?? '' });
        },
      };
    }
    const editable = isStreetOpen(named);
    return { type: 'text', field, props: { ...LINE, label: 'Endereço', editable } };
  }

  function fieldsOf(named: Named): Campo[] {
    const { name, address } = named;
    const { isSearching, hasFailed } = lookups[name] ?? {};
    const editable = isEditable(item, address);
    const at = (key: string) => `${name}.${key}`;
    const lookedUp = (key: string, label: string) =>
      ({ type: 'text', field: at(key), props: { label, editable: false } }) as const;
    const phone = (key: 'telefone' | 'celular', label: string, isOpen = editable) =>
      ({
        type: 'any-phone',
        // What the member can't edit isn't checked: they couldn't mend it.
        field: { name: phoneEntry(name, key), validation: isOpen ? phoneRule : () => undefined },
        props: { label, editable: isOpen },
      }) as const;

    return [
      {
        type: 'component',
        field: 'separator',
        props: (
          <Text accessibilityRole="header" look="heading" style={styles.title}>
            Endereço {address.tipoEnderecoDesc}
          </Text>
        ),
      },
      {
        type: 'cep',
        field: at('cep'),
        props: { label: 'CEP', editable, loading: isSearching, error: hasFailed },
        onChange: (cep) => void lookUp(name, cep),
      },
      streetField(named),
      {
        type: 'row',
        field: at('casa'),
        columns: [
          {
            campo: {
              type: 'number',
              field: at('numero'),
              props: { label: 'Nº', maxLength: LONGEST_NUMBER, startsAnew: true, editable },
            },
          },
          {
            campo: {
              type: 'text',
              field: at('complemento'),
              props: { ...CAPITALS, label: 'Complemento', maxLength: 20, editable },
            },
            style: styles.wide,
          },
        ],
      },
      { type: 'text', field: at('bairro'), props: { ...LINE, label: 'Bairro', editable } },
      {
        type: 'row',
        field: at('cidade'),
        columns: [
          { campo: lookedUp('municipio', 'Cidade'), style: styles.wide },
          { campo: lookedUp('estado', 'UF') },
        ],
      },
      phone('telefone', 'Telefone Fixo'),
      ...('celular' in address ? [phone('celular', 'Celular', editable && !isAutomatic)] : []),
    ];
  }

  /** What the member can't edit isn't checked: they couldn't mend it. */
  const ruleOf =
    (named: Named): Rule =>
    (address: Partial<ValoresEndereco> = {}, values, stored?: ValoresEndereco) => {
      const { name } = named;
      if (!isEditable(item, named.address)) return undefined;
      const isLookedUp = Boolean(lookups[name]);
      // Some houses have none: then another change must not wait for it, unless the address is asked for.
      const hasNumber = isLookedUp || item.editavel == null || stored?.numero !== '';
      return {
        cep: needed(address.cep) ?? cepRule(address.cep, values, stored?.cep),
        endereco: isLookedUp || isStreetOpen(named) ? needed(address.endereco) : undefined,
        numero:
          (hasNumber ? needed(address.numero) : undefined) ??
          numberRule(address.numero, values, stored?.numero),
        municipio: isLookedUp ? needed(address.municipio) : undefined,
        estado: isLookedUp ? needed(address.estado) : undefined,
      };
    };

  return {
    campos: addresses.flatMap(fieldsOf),
    rules: Object.fromEntries(addresses.map((named) => [named.name, ruleOf(named)])),
    isSearching: Object.values(lookups).some(({ isSearching }) => isSearching),
  };
}

const LINE = { ...CAPITALS, maxLength: 72 };

const styles = StyleSheet.create({
  title: { marginTop: space.m },
  wide: { flex: 2 },
});
