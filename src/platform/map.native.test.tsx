import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { MapView } from './map.native';

const region = { latitude: -20.3, longitude: -40.3, latitudeDelta: 0.2, longitudeDelta: 0.2 };
const at = (id: string, latitude: number) => ({ id, title: id, latitude, longitude: -40.3 });

test("the phone's map draws markers and clusters, and tells of presses and moves", async () => {
  const told = jest.fn();
  render(
    <MapView
      drawCluster={({ count }) => <Text>{count}</Text>}
      markers={[at('Ana', -20.3), at('Bia', -20.301), at('Caio', -20.36)]}
      onCluster={(_, points) => told(points.map(({ id }) => id))}
      onMarker={told}
      onPress={() => told('beside')}
      onReady={() => told('ready')}
      onRegion={({ latitude }) => told(latitude)}
      region={region}
      showZoom
    />,
  );
  const layout = { width: 400, height: 800 };
  fireEvent(await screen.findByLabelText('Aproximar'), 'layout', { nativeEvent: { layout } });

  /** What the phone's own view says, below the library's. */
  const tell = (event: string, nativeEvent = {}) =>
    act(() => screen.UNSAFE_getByType('RNMapsMapView' as never).props[event]({ nativeEvent }));
  const press = (name: string) => fireEvent(screen.getByLabelText(name), 'press');

  tell('onMapReady');
  expect(told.mock.calls.flat()).toEqual([expect.closeTo(-20.3), 'ready']);
  press('Caio');
  expect(told).toHaveBeenLastCalledWith('Caio');
  press('2 locais');
  expect(told).toHaveBeenLastCalledWith(['Ana', 'Bia']);
  tell('onPress');
  expect(told).toHaveBeenLastCalledWith('beside');
  tell('onPress', { action: 'marker-press' });
  expect(told).toHaveBeenCalledTimes(5);

  const closer = { latitude: -20.3, longitude: -40.3, latitudeDelta: 0.002, longitudeDelta: 0.002 };
  tell('onRegionChangeComplete', { region: closer });
  expect(told).toHaveBeenLastCalledWith(expect.closeTo(-20.3));
  expect(screen.getByLabelText('Ana')).toBeTruthy();
  expect(screen.queryByLabelText('2 locais')).toBeNull();
});
