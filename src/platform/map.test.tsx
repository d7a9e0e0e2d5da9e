import { createRef, useState } from 'react';
import { Text } from 'react-native';
import { type MapHandle, type MapMarker, MapView } from '@/platform/map';
import { boxAround, cameraFor, offsetOf } from '@/platform/mapGeometry';
import { act, fireEvent, phone, press, renderApp, screen } from '@/testing';

const region = { latitude: -20.3, longitude: -40.3, latitudeDelta: 0.2, longitudeDelta: 0.2 };
const at = (id: string, latitude: number, longitude: number) => ({
  id,
  title: id,
  latitude,
  longitude,
});
const [ana, bia] = [at('Ana', -20.3, -40.3), at('Bia', -20.301, -40.301)];
const markers: MapMarker[] = [ana, bia, at('Caio', -20.36, -40.36), at('Longe', -25.4, -49.3)];

test('a fit leaves its padding on the tighter side, and comes no closer than zoom 19', () => {
  const size = { width: 400, height: 800 };
  const camera = cameraFor(boxAround([ana, bia]), size, 50);
  expect(cameraFor(boxAround([ana]), size).zoom).toBe(19);
  expect(offsetOf(ana, camera).x).toBeCloseTo(150);
  expect(offsetOf(bia, camera).x).toBeCloseTo(-150);
  expect(offsetOf(bia, camera).y).toBeCloseTo(160, 0);
});

test('markers that crowd are one, until the map comes close enough', async () => {
  const map = createRef<MapHandle>();
  const onMarker = jest.fn();
  await renderApp(
    <MapView
      drawCluster={({ count }) => <Text>{count}</Text>}
      markers={markers}
      onCluster={(_, points) => map.current?.fit(points, 50)}
      onMarker={onMarker}
      ref={map}
      region={region}
    />,
  );
  const names = () => screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel);
  expect(names()).toEqual(['Caio', '2 locais']);
  await press('2 locais');
  expect(names().sort()).toEqual(['Ana', 'Bia']);
  await press('Bia');
  expect(onMarker).toHaveBeenCalledWith('Bia');

  await act(async () => map.current?.move({ latitude: -25.4, longitude: -49.3 }));
  expect(names()).toEqual(['Longe']);
});

function Late() {
  const [latitude, setLatitude] = useState(0);
  return (
    <>
      <Text accessibilityRole="button" onPress={() => setLatitude(region.latitude)}>
        Vitória
      </Text>
      <MapView markers={[at('Norte', -20.21, -40.3)]} region={{ ...region, latitude }} />
    </>
  );
}

test('a region that comes before the layout is shown whole', async () => {
  await renderApp(<Late />);
  await press('Vitória');
  const layout = { width: 400, height: 100 };
  fireEvent(screen.getByLabelText('Norte'), 'layout', { nativeEvent: { layout } });
  const [, up] =
    JSON.stringify(screen.getByLabelText('Norte').props.style).match(/-([\d.]+)px/) ?? [];
  expect(Number(up)).toBeCloseTo(45, 0);
});

test('a marker tells its title; the button leads to the member, or says that it cannot', async () => {
  const onRegion = jest.fn();
  phone.set({ permissions: { location: 'blocked' }, position: { latitude: -23, longitude: -46 } });
  await renderApp(<MapView markers={markers} onRegion={onRegion} region={region} showPosition />);
  await press('Ana');
  expect(screen.getByText('Ana')).toBeOnTheScreen();
  await press('Minha localização');
  await screen.findByText('Localização indisponível');

  phone.set({ permissions: { location: 'granted' } });
  await press('Minha localização');
  expect(onRegion).toHaveBeenLastCalledWith(expect.objectContaining({ latitude: -23 }));
});
