/*
 * Frames `SuporteContent` with a page title and passes it no props.
 */
import { Content } from '@/ui/kit/Content';
import { SuporteContent } from '../components/SuporteContent';

export const Suporte = () => (
  <Content title="Solicitar suporte técnico">
    <SuporteContent />
  </Content>
);
