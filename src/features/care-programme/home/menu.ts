import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import type { Routes } from '@/core/navigation';
import { menuIcons } from '@/ui/icons/menuIcons';
import type { NotificacoesZelora } from './services';

const entry = (
  label: string,
  page: keyof Routes,
  image: keyof typeof menuIcons,
  permission: string,
  counter?: keyof NotificacoesZelora,
) => ({ label, page, image: menuIcons[image], permissions: [permission], counter });

/** The ways into the care programme. */
export const MENU_MINHA_SAUDE = [
  entry('Questionários', 'Questionarios', 'questionario', F.ZL_PAGE_QUESTIONARIOS, 'questionarios'),
  entry('Orientação', 'Orientacoes', 'orientacao', F.ZL_PAGE_ORIENTACOES_SAUDE, 'orientacoes'),
  entry(
    'Linha de Cuidado',
    'ProgramasSaude',
    'linhaDeCuidado',
    F.ZL_PAGE_PROGRAMA_SAUDE,
    'linhaCuidado',
  ),
  entry('Medições', 'Medicoes', 'medicoes', F.ZL_PAGE_MEDICOES, 'medicoes'),
  entry(
    'Perfil de saúde',
    'PerfilSaudeMenu',
    'perfilDeSaude',
    F.ZL_PAGE_PERFIL_SAUDE,
    'perfilSaude',
  ),
  entry('Ocorrências', 'HistoricoOcorrencias', 'ocorrencias', F.ZL_PAGE_OCORRENCIAS, 'ocorrencias'),
  entry('Chat', 'ChatMonitoramento', 'ChatMonitoramento', F.ZL_PAGE_CHAT_SINGULAR, 'chat'),
  entry('Gamificação', 'Gamificacao', 'gamificacao', F.FUNC_GAMIFICACAO),
];
