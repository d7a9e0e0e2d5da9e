import { capitalizeFirstLetterOfWords, capitalizeString, joined } from '@/core/format';
import type { Coordinates } from '@/platform/position';
import { PlaceLine, PlaceRow } from '../address/PlaceRow';
import { doorOf } from '../address/texts';
import { FavoriteStar } from '../FavoriteStar';
import { nomePrestador, type Prestador } from '../records';

interface GuiaMedicoBuscaItemProps {
  prestador: Prestador;
  here: Coordinates | undefined;
  hasStar: boolean;
  onPress: (prestador: Prestador) => void;
}

export function GuiaMedicoBuscaItem({
  prestador,
  here,
  hasStar,
  onPress,
}: GuiaMedicoBuscaItemProps) {
  const { id, crm, ufCrm } = prestador;
  const name = capitalizeString(nomePrestador(prestador));

  return (
    <PlaceRow
      name={crm ? `${name} (CRM ${joined('/', crm, ufCrm)})` : name}
      onPress={() => onPress(prestador)}
      right={hasStar && id ? <FavoriteStar id={id} name={name} /> : null}
    >
      {prestador.enderecos?.map((endereco, index) => (
        <PlaceLine
          endereco={endereco}
          here={here}
          // biome-ignore lint/suspicious/noArrayIndexKey: addresses have no id and never move
          key={index}
          place={capitalizeFirstLetterOfWords(joined(' - ', endereco.bairro, doorOf(endereco)))}
        />
      ))}
    </PlaceRow>
  );
}
