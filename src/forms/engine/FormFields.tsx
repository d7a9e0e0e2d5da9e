import { StyleSheet, View } from 'react-native';
import { colors, space } from '@/ui/theme';
import { LabelError } from '../Label';
import { type Campo, fieldName, type GroupCampo, type RowCampo } from './campo';
import { useForm } from './context';
import { FormField } from './FormField';
import { useFormState } from './formState';
import { getIn } from './values';

export const FormFields = ({ campos }: { campos: readonly Campo[] }) =>
  campos.map((campo, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: headings and other elements may share a name
    <FormEntry campo={campo} key={`${index}-${fieldName(campo)}`} />
  ));

function FormEntry({ campo }: { campo: Campo }) {
  if (!useIsShown(campo)) return null;
  if (campo.type === 'row') return <FormRow campo={campo} />;
  if (campo.type === 'group') return <FormGroup campo={campo} />;
  return <FormField campo={campo} />;
}

function useIsShown({ conditionToRender }: Campo) {
  const { form } = useForm();
  return useFormState(form, ({ values }) => conditionToRender?.(values) !== false);
}

/** Fields side by side. What is wrong with one of them marks them all. */
function FormRow({ campo }: { campo: RowCampo }) {
  const { form } = useForm();
  const ownError = useFormState(form, ({ errors }) => getIn(errors, fieldName(campo)));
  const hasColumnError = useFormState(form, ({ errors }) =>
    campo.columns.some((column) => getIn(errors, fieldName(column.campo))),
  );

  return (
    <View>
      <View style={[styles.row, !hasColumnError && styles.level]}>
        {campo.columns.map((column) => (
          <ShownField
            campo={column.campo}
            key={fieldName(column.campo)}
            parentError={Boolean(ownError) || hasColumnError}
            style={[styles.column, column.style]}
          />
        ))}
      </View>
      {!hasColumnError && typeof ownError === 'string' && (
        <LabelError error={ownError} style={styles.rowError} />
      )}
    </View>
  );
}

function FormGroup({ campo: { group } }: { campo: GroupCampo }) {
  return (
    <View style={[styles.group, group.containerStyle]}>
      {group.campos.map((campo) => (
        <ShownField campo={campo} key={fieldName(campo)} style={group.fieldStyle} />
      ))}
    </View>
  );
}

function ShownField(props: Parameters<typeof FormField>[0]) {
  return useIsShown(props.campo) && <FormField {...props} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.m },
  // Of large labels one may take a line more than its neighbour.
  level: { alignItems: 'flex-end' },
  column: { flex: 1 },
  // Up to the inputs, over the space below them.
  rowError: { marginTop: -15, marginBottom: 15 },
  group: {
    backgroundColor: colors.lightGray4,
    gap: 10,
    marginBottom: 15,
    padding: 10,
    paddingBottom: 0,
  },
});
