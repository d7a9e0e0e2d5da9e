import { reverseGeocodeAsync } from 'expo-location';
import { geocoder } from './geocoder.native';

jest.mock('expo-location', () => ({ reverseGeocodeAsync: jest.fn(), geocodeAsync: jest.fn() }));

const here = { latitude: -20.3, longitude: -40.3 };

test('the web service answers once it has a key and the phone fails', async () => {
  jest.mocked(reverseGeocodeAsync).mockRejectedValue(new Error('no geocoder'));
  const answer = {
    status: 'OK',
    results: [
      {
        address_components: [
          { long_name: 'Vitória', types: ['administrative_area_level_2', 'political'] },
          { long_name: 'Espírito Santo', types: ['administrative_area_level_1'] },
        ],
        geometry: { location: { lat: -20.31, lng: -40.31 } },
      },
    ],
  };
  const fetched = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => new Response(JSON.stringify(answer)));

  await expect(geocoder.placesAt(here)).rejects.toThrow('no geocoder');
  expect(fetched).not.toHaveBeenCalled();

  geocoder.setKey('k&y');
  expect(await geocoder.placesAt(here)).toEqual([
    {
      locality: undefined,
      subAdminArea: 'Vitória',
      adminArea: 'Espírito Santo',
      position: { latitude: -20.31, longitude: -40.31 },
    },
  ]);
  expect(String(fetched.mock.calls[0]?.[0])).toContain('latlng=-20.3%2C-40.3');
  expect(String(fetched.mock.calls[0]?.[0])).toContain('key=k%26y');
});
