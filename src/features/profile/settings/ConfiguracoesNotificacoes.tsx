import { usePress } from '@/core/hooks';
import { useUsuario } from '@/core/slices';
import { dispatch, useAppSelector } from '@/core/store';
import { setTag, updateTag } from '@/features/notifications';
import { Box } from '@/ui/kit/Box';
import { Content } from '@/ui/kit/Content';
import { SwitchRow } from '../components/SwitchRow';

const TOPICS = [
  { nomeTag: 'notificacao_cartao', titulo: 'Cartão' },
  { nomeTag: 'notificacao_autorizacoes', titulo: 'Autorizações' },
  { nomeTag: 'notificacao_noticias', titulo: 'Notícias', isForPayers: true },
  { nomeTag: 'informacao_intercambio', titulo: 'Informações de intercâmbio' },
];

export function ConfiguracoesNotificacoes() {
  const onlyPays = useUsuario()?.respFinanceiro === true;
  const topics = TOPICS.filter(({ isForPayers }) => isForPayers || !onlyPays);

  return (
    <Content title="Notificações">
      <Box marginVertical={false} titulo="Serviços Corvia">
        {topics.map(({ nomeTag, titulo }, index) => (
          <TopicSwitch borderTop={index > 0} key={nomeTag} nomeTag={nomeTag} titulo={titulo} />
        ))}
      </Box>
    </Content>
  );
}

function TopicSwitch({ nomeTag, ...row }: { nomeTag: string; titulo: string; borderTop: boolean }) {
  const isOn = useAppSelector(({ configuracoes }) =>
    configuracoes.notificacoes.tags.some(
      (tag) => tag.nomeTag === nomeTag && tag.valorTag === 'true',
    ),
  );
  const show = (active: boolean) => dispatch(setTag({ nomeTag, valorTag: String(active) }));

  const [change, isBusy] = usePress(
    (active: boolean) => {
      show(active);
      return updateTag(nomeTag, active);
    },
    { undo: (active) => show(!active) },
  );

  return <SwitchRow {...row} isBusy={isBusy} onChange={change} value={isOn} />;
}
