/*
 * Narrows a fixed list of channels to those that the address has, then turns each into a row:
 * numbers go to `PhoneView`, the others to `ContactRow` with texts and opener from `PAGES`.
 */
import { type Endereco, isGiven } from '@/core/util/contact';
import { ContactRow } from './ContactRow';
import { PhoneView } from './PhoneView';
import { visit, write } from './reach';

/**
 * Rows appear in this order.
 */
const CHANNELS = ['fone1', 'fone2', 'foneWhats', 'email', 'enderecoWeb', 'homepage'] as const;

const PAGES = {
  email: { label: 'E-mail', action: 'Enviar', icon: 'email', open: write },
  enderecoWeb: { label: 'Site', action: 'Acessar', icon: 'link', open: visit },
  homepage: { label: 'Homepage', action: 'Acessar', icon: 'link', open: visit },
} as const;

/** A row for each way in which the place can be reached. */
export function Contacts({ endereco }: { endereco: Endereco }) {
  const channels = CHANNELS.filter((channel) => isGiven(endereco[channel]));

  return channels.map((channel) => {
    // Judged after the filter: with just `fone1` and `email` given, `email` is the row without a
    // line below.
    const noSeparator = channel === channels.at(-1);
    if (channel === 'fone1' || channel === 'fone2' || channel === 'foneWhats') {
      const whatsapp = channel === 'foneWhats';
      return (
        <PhoneView
          ddd={whatsapp ? endereco.dddWhats : endereco.ddd}
          key={channel}
          noSeparator={noSeparator}
          phone={endereco[channel]}
          temIcone
          whatsapp={whatsapp}
        />
      );
    }
    // `open` is kept out of the spread, since `ContactRow` takes an `onPress` instead.
    const { open, ...row } = PAGES[channel];
    return (
      <ContactRow
        key={channel}
        noSeparator={noSeparator}
        onPress={() => open(String(endereco[channel]))}
        {...row}
      />
    );
  });
}
