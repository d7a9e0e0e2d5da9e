import { checkPosition, checkText, type Geocoder, type Place } from '@/platform/geocoding';
import { instantAnswers, phoneAnswers } from '@/platform/phone';
import type { Coordinates } from '@/platform/position';

export type { Geocoder, Place } from '@/platform/geocoding';

const CITIES: [city: string, state: string, latitude: number, longitude: number][] = [
  ['Vitória', 'Espírito Santo', -20.3155, -40.3128],
  ['Vila Velha', 'Espírito Santo', -20.3417, -40.2875],
  ['Serra', 'Espírito Santo', -20.1211, -40.3074],
  ['Cariacica', 'Espírito Santo', -20.2632, -40.4165],
  ['São Paulo', 'São Paulo', -23.5505, -46.6333],
  ['Rio de Janeiro', 'Rio de Janeiro', -22.9068, -43.1729],
  ['Belo Horizonte', 'Minas Gerais', -19.9167, -43.9345],
  ['Salvador', 'Bahia', -12.9777, -38.5016],
  ['Brasília', 'Distrito Federal', -15.7939, -47.8828],
  ['Curitiba', 'Paraná', -25.4284, -49.2733],
  ['Porto Alegre', 'Rio Grande do Sul', -30.0346, -51.2177],
  ['Recife', 'Pernambuco', -8.0476, -34.877],
  ['Fortaleza', 'Ceará', -3.7319, -38.5267],
  ['Manaus', 'Amazonas', -3.119, -60.0217],
];

const places: Place[] = CITIES.map(([locality, adminArea, latitude, longitude]) => ({
  locality,
  subAdminArea: locality,
  adminArea,
  position: { latitude, longitude },
}));

const distance = (a: Coordinates, b: Coordinates) =>
  Math.hypot(a.latitude - b.latitude, a.longitude - b.longitude);

const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

export const geocoder: Geocoder = {
  ...instantAnswers('geocoder', { setKey: (_key: string) => undefined }),
  ...phoneAnswers('geocoder', {
    async placesAt(position: Coordinates) {
      checkPosition(position);
      const nearestFirst = places.toSorted(
        (a, b) => distance(a.position, position) - distance(b.position, position),
      );
      return nearestFirst.slice(0, 1).map((place) => ({ ...place, position }));
    },
    async placesFor(text: string) {
      checkText(text);
      return places.filter(({ locality = '' }) => plain(text).includes(plain(locality)));
    },
  }),
};
