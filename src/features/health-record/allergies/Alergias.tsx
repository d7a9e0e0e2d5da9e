import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePress } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { say } from '@/core/say';
import { useAppDispatch } from '@/core/store';
import { Button } from '@/ui/kit/Button';
import { Confirm } from '@/ui/kit/Confirm';
import { EditAndDelete } from '@/ui/kit/EditAndDelete';
import { ListContent } from '@/ui/kit/ListContent';
import { Skeleton } from '@/ui/kit/Skeleton';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { CardInfo } from '../profile/CardInfo';
import type { AtributosPerfilSaudeRoutes } from '../profile/routes';
import { alergiasDe } from '../profile/secoes';
import { excluirAtributosPerfilSaudeAlergias } from '../profile/services';
import { updateAlergias } from '../profile/slice';
import { usePerfilSaude } from '../profile/usePerfilSaude';
import { nomeDe } from './nomeDe';

/** The member's allergies, by category. */
export function Alergias() {
  const navigation = useNavigation<AtributosPerfilSaudeRoutes>();
  const dispatch = useAppDispatch();
  const perfil = usePerfilSaude();
  const known = perfil.data && alergiasDe(perfil.data);
  // That there was none on an earlier visit doesn't say that there is none.
  const grupos = known?.length || !perfil.isOutdated ? known : undefined;
  const [doomed, setDoomed] = useState<{ id: string; nome: string }>();

  const [remove] = usePress(excluirAtributosPerfilSaudeAlergias, {
    taken(_, id) {
      const left = (grupos ?? []).map((grupo) => ({
        ...grupo,
        data: grupo.data.filter((each) => each.id !== id),
      }));
      dispatch(updateAlergias(left.filter(({ data }) => data.length > 0)));
      setDoomed(undefined);
      say('success', 'Salvo com sucesso!');
    },
    refused: () => setDoomed(undefined),
  });

  return (
    <>
      <ListContent
        empty={<CardInfo description="Nenhuma alergia cadastrada" />}
        footer={
          grupos && (
            <Button
              borderRadius={false}
              label="CADASTRAR"
              // Pressed just after "Editar", it opens no other form than a new one's.
              onPress={() => navigation.navigate('alergiasForm', { atributos: undefined })}
              safeArea
              type="green"
            />
          )
        }
        list={{ ...perfil, data: grupos }}
        renderRow={({ title, data }) => (
          <View style={styles.group}>
            <Text accessibilityRole="header" look="heading" weight="bold">
              {title}
            </Text>
            {data.map((alergia) => (
              <View key={alergia.id} style={styles.row}>
                <Text style={styles.name}>{nomeDe(alergia)}</Text>
                <EditAndDelete
                  name={nomeDe(alergia)}
                  onDelete={() => {
                    logEvent('zl_perfSaud_alerg_deletar');
                    setDoomed({ id: alergia.id, nome: nomeDe(alergia) });
                  }}
                  onEdit={() => navigation.navigate('alergiasForm', { atributos: alergia })}
                />
              </View>
            ))}
          </View>
        )}
        rowKey={({ key }) => key}
        skeleton={SKELETON}
        title="Alergias"
      />
      <Confirm
        cancelLabel="CANCELAR"
        confirmLabel="EXCLUIR"
        confirmType="destructive"
        isVisible={doomed !== undefined}
        message="Tem certeza que você quer excluir essa alergia?"
        onCancel={() => setDoomed(undefined)}
        onConfirm={() => doomed && remove(doomed.id)}
        subtitle={doomed?.nome}
        title="Excluir alergia"
      />
    </>
  );
}

const SKELETON = <Skeleton blocks={Array.from({ length: 4 }, () => ({ height: 80 }))} />;

const styles = StyleSheet.create({
  group: { gap: space.s, marginBottom: space.l },
  row: {
    ...row,
    minHeight: 44,
    borderColor: colors.menuBorderGray,
    borderRadius: 8,
    borderWidth: 1,
    gap: space.s,
    padding: space.s,
    paddingLeft: space.m,
  },
  name: { flex: 1 },
});
