import { useLoad } from '@/core/hooks';
import { useNavigation, useParams, useRouteTest } from '@/core/navigation';
import { navigateToPage } from '@/core/navigation/pages';
import type { AtendimentoOutraCidade } from '@/features/directory';
import { menuIcons } from '@/ui/icons/menuIcons';
import { EmptyState } from '@/ui/kit/EmptyState';
import { LoadContent } from '@/ui/kit/LoadContent';
import { Cells } from '../grid/Cells';
import { Item } from '../grid/Item';
import { pressServicoExterno } from '../grid/servicoExterno';
import { MENU } from '../menu/menu';
import type { AtendimentoOutraCidadeRoutes } from './routes';
import { getServicosExternosPorSingular, isExternal, type Servico } from './services';

const getFuncionalidadeIcon = ({ page }: Servico) =>
  MENU.flatMap(({ submenu }) => submenu).find((item) => item.page === page)?.image ??
  menuIcons.alteracaoCadastral;

/** What the chosen cooperative offers to members of the others. */
export function AtendimentoMenu() {
  const navigation = useNavigation();
  const canOpen = useRouteTest();
  const { cidade, local } = useParams<AtendimentoOutraCidadeRoutes, 'AtendimentoMenu'>().filtro;
  const oferta = useLoad(getServicosExternosPorSingular, [local]);

  function open(servico: Servico) {
    if (isExternal(servico)) return pressServicoExterno(servico, navigation);
    const atendimentoOutraCidade: AtendimentoOutraCidade = {
      cidade: { ...cidade, codigoSingular: local },
      cardapiosPermitidos: oferta.data?.cardapiosPermitidos,
    };
    const { page } = servico;
    navigateToPage(navigation, { stack: page, page }, { atendimentoOutraCidade });
  }

  return (
    <LoadContent load={oferta} title="Escolha o serviço">
      {({ servicosExternos }) => {
        const servicos = servicosExternos.filter(({ page }) => !page || canOpen(page));
        if (!servicos.length)
          return <EmptyState text="" title="Nenhum serviço disponível neste local" />;
        return (
          <Cells>
            {servicos.map((servico) => (
              <Item
                image={getFuncionalidadeIcon(servico)}
                key={'id' in servico ? servico.id : servico.page}
                label={servico.titulo}
                onPress={() => open(servico)}
              />
            ))}
          </Cells>
        );
      }}
    </LoadContent>
  );
}
