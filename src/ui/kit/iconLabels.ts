import type { IconName } from '../icons/Icon';

/** What an icon-only button says to a screen reader when its screen gives no label of its own. */
const LABELS: Partial<Record<IconName, string>> = {
  'arrow-back': 'Voltar',
  close: 'Fechar',
  'thin-close': 'Fechar',
  camera: 'Câmera',
  'camera-rotate': 'Virar câmera',
  config: 'Configurar',
  copy: 'Copiar',
  'dots-more': 'Mais opções',
  'download-file': 'Baixar',
  email: 'Enviar por e-mail',
  filter: 'Filtrar',
  'filter-lines': 'Filtrar',
  help: 'Ajuda',
  'help-outline': 'Ajuda',
  info: 'Informações',
  'info-outline': 'Informações',
  'line-arrow-left': 'Voltar',
  'map-marker-alt': 'Ver no mapa',
  microphone: 'Buscar por voz',
  notification: 'Notificações',
  'pencil-alt': 'Editar',
  'pencil-edit': 'Editar',
  'phone-alt': 'Ligar',
  plus: 'Adicionar',
  refresh: 'Atualizar',
  search: 'Buscar',
  share: 'Compartilhar',
  'share-alt': 'Compartilhar',
  'share-social-outline': 'Compartilhar',
  sort: 'Ordenar',
  telephone: 'Telefones',
  trash: 'Excluir',
};

export const iconLabel = (name?: IconName | '') => (name ? LABELS[name] : undefined);
