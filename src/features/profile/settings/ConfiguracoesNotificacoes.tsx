/*
 * Shows one switch per notification topic; a press sends the tag with `updateTag`, and the store,
 * from which the switch reads its value, is then updated through `setTag`.
 */
import { usePress } from '@/core/hooks';
import { useUsuario } from '@/core/slices';
import { dispatch, useAppSelector } from '@/core/store';
import { setTag, updateTag } from '@/features/notifications';
import { Box } from '@/ui/kit/Box';
import { Content } from '@/ui/kit/Content';
import { SwitchRow } from '@/ui/kit/SwitchRow';

const TOPICS = [
  { nomeTag: 'notificacao_cartao', title: 'Cartão' },
  { nomeTag: 'notificacao_autorizacoes', title: 'Autorizações' },
  { nomeTag: 'notificacao_noticias', title: 'Notícias', isForPayers: true },
  { nomeTag: 'informacao_intercambio', title: 'Informações de intercâmbio' },
];

export function ConfiguracoesNotificacoes() {
  const onlyPays = useUsuario()?.respFinanceiro === true;
  // For a member who only pays, just the flagged topic remains, `Notícias`; for others the second
  // condition lets the whole list through.
  const topics = TOPICS.filter(({ isForPayers }) => isForPayers || !onlyPays);

  return (
    <Content title="Notificações">
      <Box marginVertical={false} titulo="Serviços Corvia">
        {topics.map(({ nomeTag, title }, index) => (
          <TopicSwitch borderTop={index > 0} key={nomeTag} nomeTag={nomeTag} title={title} />
        ))}
      </Box>
    </Content>
  );
}

function TopicSwitch({ nomeTag, ...row }: { nomeTag: string; title: string; borderTop: boolean }) {
  // Tag values are strings, so `'false'` would be truthy and must be compared with `'true'`. A
  // topic without a tag counts as off.
  const isOn = useAppSelector(({ configuracoes }) =>
    configuracoes.notificacoes.tags.some(
      (tag) => tag.nomeTag === nomeTag && tag.valorTag === 'true',
    ),
  );
  const [change, isBusy] = usePress((active: boolean) => updateTag(nomeTag, active), {
    taken: (_, active) => void dispatch(setTag({ nomeTag, valorTag: String(active) })),
  });

  return <SwitchRow {...row} isBusy={isBusy} onChange={change} value={isOn} />;
}
