import { useDeferredValue, useState } from 'react';
import { useAppSelector } from '@/core/store';
import { SearchPage } from '../inputs/SearchPage';
import type { Cidade } from './cidades';
import { getFiltroRede } from './filtroRede';
import { searchCities } from './searchCities';

export interface ModalSearchProps {
  onSelect: (cidade: Cidade) => void;
  onClose?: () => void;
  label?: string;
  /** Lists only what the network of `plano` covers, for a signed-in member. */
  filtroRede?: boolean;
  plano?: string;
  /** Whose plan it is, by the card: the signed-in member's own unless given. */
  cartao?: string;
  placeholder?: string;
}

/** Finds a city by the beginning of its name. */
export function ModalSearch({
  filtroRede = false,
  plano,
  cartao,
  placeholder = 'Pesquise a cidade',
  ...page
}: ModalSearchProps) {
  const isSignedIn = useAppSelector(({ auth, beneficiario }) =>
    Boolean(auth.isAuthenticated && beneficiario.usuario),
  );
  const [text, setText] = useState('');
  // The box shows each letter at once; the rows follow.
  const searched = useDeferredValue(text);
  const filter = isSignedIn && filtroRede ? getFiltroRede(plano, cartao) : undefined;

  return (
    <SearchPage
      {...page}
      emptyText="Não há resultados para essa busca."
      items={searchCities(searched, filter)}
      onType={setText}
      placeholder={placeholder}
      text={text}
      textOf={cityText}
    />
  );
}

const cityText = ({ nome, uf }: Pick<Cidade, 'nome' | 'uf'>) => `${nome} - ${uf}`;
