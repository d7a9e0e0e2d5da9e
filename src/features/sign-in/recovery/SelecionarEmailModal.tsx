/*
 * Lists the logins found for one person and hands the whole chosen login, not just its address,
 * back to the caller.
 */
import { OptionsSheet } from './OptionsSheet';
import type { LoginEncontrado } from './services';

interface SelecionarEmailModalProps {
  visible: boolean;
  /**
   * Absent until a search has found several logins; the sheet then gets an empty list.
   */
  emails?: LoginEncontrado[];
  onSelectEmail: (login: LoginEncontrado) => void;
  onClose: () => void;
}

/** One person, several logins: whose password is lost? */
export const SelecionarEmailModal = ({
  visible,
  emails = [],
  onSelectEmail,
  onClose,
}: SelecionarEmailModalProps) => (
  <OptionsSheet
    onClose={onClose}
    options={emails.map((login) => ({
      key: login.id,
      label: login.email,
      extraLabel: login.respFinanceiro ? 'Responsável financeiro' : undefined,
      // Each row closes over its own login, so two rows with the same masked address still lead to
      // different ids.
      onPress: () => onSelectEmail(login),
    }))}
    title="Selecione um e-mail"
    visible={visible}
  />
);
