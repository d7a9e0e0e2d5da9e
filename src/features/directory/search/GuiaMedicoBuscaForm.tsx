import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useNavigation, useParams } from '@/core/navigation';
import { useSingular } from '@/core/slices';
import type { Cidade } from '@/forms/cities/cidades';
import { type Campo, Form, type FormHandle } from '@/forms/Form';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { Especialidade, FiltroBuscaPrestador } from '../records';
import type { GuiaMedicoRoutes } from '../routes';
import { NoSpecialties } from './NoSpecialties';
import { rulesOf } from './rules';
import { useCidadeAtual } from './useCidadeAtual';
import { useEspecialidades } from './useEspecialidades';
import { wordingOf } from './wording';

const optional = (label: string, isRequired: unknown) =>
  `${label} ${isRequired ? '' : '(opcional)'}`;

/** Asks where and what to search. Urgencies need the city alone. */
export function GuiaMedicoBuscaForm() {
  const navigation = useNavigation<GuiaMedicoRoutes>();
  const params = useParams<GuiaMedicoRoutes, 'GuiaMedicoBuscaForm'>();
  const { urgenciaEmergencia, tipoPrestador, plano, filtroRede } = params.filtro;
  const regra = params.filtro.camposObrigatoriosEspecificos.camposObrigatorios;
  const tipoOrdenacao = useSingular()?.tipoOrdenacaoGuiaMedico ?? undefined;
  const wording = wordingOf(params.tipo);
  const any: Especialidade = { id: 0, codigo: 0, descricao: wording.any };

  const form = useRef<FormHandle>(null);
  const [ibge, setIbge] = useState<number>();
  const especialidades = useEspecialidades(urgenciaEmergencia ? undefined : ibge, params.filtro);
  // An urgency is treated wherever the member is, whatever the plan's area.
  const keepsToPlan = filtroRede && !urgenciaEmergencia;

  function changeCity(cidade: Cidade) {
    setIbge(cidade.ibge);
    form.current?.changeFormValue('especialidade', any);
  }

  const isLocating = useCidadeAtual(keepsToPlan ? plano : undefined, (here) => {
    // The member was quicker than the phone.
    if (ibge) return;
    form.current?.changeFormValue('cidade', here);
    changeCity(here);
  });

  const city: Campo = {
    type: 'search-city',
    field: { name: 'cidade', required: true },
    props: {
      label: 'Cidade de atendimento',
      inputPlaceholder: isLocating ? 'Buscando sua cidade...' : undefined,
      filtroRede: keepsToPlan,
      plano,
    },
    onChange: changeCity,
  };
  const details: Campo[] = [
    {
      type: 'text',
      field: 'bairro',
      props: { label: optional('Bairro', regra?.bairro), maxLength: 50 },
    },
    {
      type: 'search',
      field: 'especialidade',
      props: {
        label: wording.label,
        list: [any, ...especialidades.list],
        loading: especialidades.isLoading,
        onRetry: especialidades.retry,
        errorMsg: ibge ? undefined : 'Selecione antes a cidade de atendimento.',
        search: 'descricao',
        keyExtract: ({ id }: Especialidade) => String(id),
        valueFormat: ({ descricao }: Especialidade) => descricao ?? '',
      },
    },
    {
      type: 'text',
      field: 'nome',
      props: { label: optional('Nome', regra?.nome), maxLength: 100 },
    },
    { type: 'checkbox', field: 'buscaExata', props: { label: 'Buscar pelo nome exato.' } },
  ];

  const search = (values: FiltroBuscaPrestador) =>
    navigation.navigate('GuiaMedicoBuscaResultado', {
      tipo: 'form',
      filtro: {
        ...values,
        urgenciaEmergencia,
        tipo: tipoPrestador,
        plano,
        filtroRede,
        tipoOrdenacao,
      },
    });

  return (
    <Content fixedBar title="GUIA MÉDICO">
      <Text accessibilityRole="header" look="title" style={styles.title}>
        {params.tipo.label}
      </Text>
      <Form
        additionalValidation={rulesOf(params)}
        campos={urgenciaEmergencia ? [city] : [city, ...details]}
        initialState={{ especialidade: any }}
        onSubmit={search}
        ref={form}
        submitButton={{
          label: 'BUSCAR',
          type: 'green',
          loadingAside: ibge ? especialidades.isLoading : isLocating,
        }}
      />
      {especialidades.hasNone && <NoSpecialties subtitle={wording.none} />}
    </Content>
  );
}

const styles = StyleSheet.create({ title: { marginBottom: space.m } });
