import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { getLabelForSelectOption } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import type { AtributoOcorrencia } from '@/features/timeline';
import { nivelDorGetColor } from '@/forms/inputs/DorSlider';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import {
  criseDeDorOptions,
  getNomeAlergia,
  getTipoAlergia,
  malEstarOptions,
} from '../../profile/options';
import { ListCardItemCollapse } from './ListCardItemCollapse';
import { OcorrenciaCard, type OcorrenciaProps } from './OcorrenciaCard';
import { OcorrenciasQueda } from './OcorrenciasQueda';

const Descricao = ({ text }: { text: Maybe<string> }) => (
  <ListCardItemCollapse label="Descrição">
    <Text>{text}</Text>
  </ListCardItemCollapse>
);

/** The card of what the member has named and described in their own words. */
const comDescricao = (icon: ComponentType<SvgProps>) => (props: OcorrenciaProps) => {
  const { valor, camposAtributo } = props.ocorrencia;
  return (
    <OcorrenciaCard {...props} icon={icon} title={String(valor ?? '')}>
      <Descricao text={camposAtributo?.descricao} />
    </OcorrenciaCard>
  );
};

function OcorrenciasMalEstar(props: OcorrenciaProps) {
  const { valor, camposAtributo } = props.ocorrencia;
  return (
    <OcorrenciaCard
      {...props}
      icon={svgIcons.MalEstar}
      title={getLabelForSelectOption(malEstarOptions, valor)}
    >
      <Descricao text={camposAtributo?.acoesTomadas} />
    </OcorrenciaCard>
  );
}

function stringFromPainLevel(level: Maybe<number>) {
  if (typeof level !== 'number') return 'Moderada';
  if (level >= 8) return 'Intensa';
  return level <= 2 ? 'Leve' : 'Moderada';
}

function OcorrenciasCriseDor(props: OcorrenciaProps) {
  const { valor, camposAtributo } = props.ocorrencia;
  const level = camposAtributo?.nivelDor;
  const title = (
    <Text>
      Nível da dor:{' '}
      <Text color={nivelDorGetColor(level ?? undefined)} look="strong">
        {stringFromPainLevel(level)}
      </Text>
    </Text>
  );
  const local = getLabelForSelectOption(criseDeDorOptions, valor);
  return (
    <OcorrenciaCard {...props} detail={`Local: ${local}`} icon={svgIcons.CriseDor} title={title} />
  );
}

function OcorrenciasCriseAlergica(props: OcorrenciaProps) {
  const { camposAtributo } = props.ocorrencia;
  const valor = String(props.ocorrencia.valor ?? '');
  // An allergy's code begins with that of its category, unless it is told in other words.
  const categoria = valor.split('_', 2).join('_');
  const tipo = getTipoAlergia(categoria) || getTipoAlergia(camposAtributo?.categoriaAlergia);
  return (
    <OcorrenciaCard
      {...props}
      detail={`Categoria: ${tipo}`}
      icon={svgIcons.CriseAlergica}
      title={getNomeAlergia(valor)}
    />
  );
}

function OcorrenciasInternamento(props: OcorrenciaProps) {
  const { valor, camposAtributo } = props.ocorrencia;
  return (
    <OcorrenciaCard
      {...props}
      detail={`Realizado: ${camposAtributo?.realizado ? 'Sim' : 'Não'}`}
      icon={svgIcons.Internamento}
      title={String(valor ?? '')}
    />
  );
}

/** The card of each kind of occurrence. */
export const ocorrenciaCards: Record<AtributoOcorrencia, ComponentType<OcorrenciaProps>> = {
  anotacoes: comDescricao(svgIcons.MalEstar),
  consulta_eletiva: comDescricao(svgIcons.ConsultaEletiva),
  consulta_pronto_socorro: comDescricao(svgIcons.ConsultaProntoSocorro),
  crise_alergica: OcorrenciasCriseAlergica,
  crise_dor: OcorrenciasCriseDor,
  exame: comDescricao(svgIcons.Exames),
  internamento: OcorrenciasInternamento,
  mal_estar: OcorrenciasMalEstar,
  queda: OcorrenciasQueda,
};
