import { type AtributoOcorrencia, timelineAtributesTitles } from '@/features/timeline';
import { svgIcons } from '@/ui/icons/svgIcons';

interface ItemOcorrencia {
  name: AtributoOcorrencia;
  /** What analytics call it. */
  route: string;
  icon: (typeof svgIcons)[keyof typeof svgIcons];
}

const ITEMS: ItemOcorrencia[] = [
  { name: 'consulta_eletiva', route: 'ConsultaEletiva', icon: svgIcons.ConsultaEletiva },
  { name: 'consulta_pronto_socorro', route: 'ConsultaPS', icon: svgIcons.ConsultaProntoSocorro },
  { name: 'crise_alergica', route: 'CriseAlergica', icon: svgIcons.CriseAlergica },
  { name: 'crise_dor', route: 'CriseDor', icon: svgIcons.CriseDor },
  { name: 'exame', route: 'Exame', icon: svgIcons.Exames },
  { name: 'internamento', route: 'Internamento', icon: svgIcons.Internamento },
  { name: 'mal_estar', route: 'MalEstar', icon: svgIcons.MalEstar },
  { name: 'anotacoes', route: 'Observacao', icon: svgIcons.Anotacoes },
  { name: 'queda', route: 'Queda', icon: svgIcons.Queda },
];

/** What can be registered, as members look for it: from A to Z. */
export const subMenuAddListOcorrenciasMenu = ITEMS.map((item) => ({
  ...item,
  title: timelineAtributesTitles[item.name],
}));
