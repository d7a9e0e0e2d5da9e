import { useEffect, useState } from 'react';
import { ESTADOS, GOOGLE_DEVELOPER_KEY } from '@/core/config';
import { whileMemberStays } from '@/core/session/tokens';
import { appEvents } from '@/platform/appEvents';
import { device } from '@/platform/device';
import { geocoder } from '@/platform/geocoder';
import { type Answer, permissions } from '@/platform/permissions';
import { position } from '@/platform/position';

/** A position as the back end takes it. */
export interface Position {
  lat: number;
  lng: number;
  /** Metres. */
  precisao: number;
}

export interface Place {
  cidade: string;
  uf: string;
  position: Position;
}

/** Lets the web service answer where the phone's own geocoder does not. */
export const init = () => geocoder.setKey(GOOGLE_DEVELOPER_KEY);

export const transformUF = (estado: string) =>
  ESTADOS.find((entry) => entry.estado === estado)?.uf ?? estado;

interface Wanted {
  /** One of the last minutes does as well. */
  recent?: boolean;
}

/**
 * Where the phone is, or nothing: a missing position never holds up a request. Unless `ask` is
 * false, a member who has not decided yet is asked for access.
 */
export async function getPosition({
  ask = true,
  recent,
}: Wanted & { ask?: boolean } = {}): Promise<Position | undefined> {
  try {
    if (!ask && (await locationPermission(false)) !== 'granted') return undefined;
    const { latitude, longitude, accuracy } = await position.current({ recent });
    return { lat: latitude, lng: longitude, precisao: accuracy };
  } catch {
    return undefined;
  }
}

/**
 * The same for what only sends it along. The start has asked for access, and Androids take a second no
 * for the last. An iPhone asks nobody twice, but has to where access was given for once.
 */
export const positionAlong = (wanted?: Wanted) =>
  getPosition({ ask: device.os === 'ios', ...wanted });

/**
 * The same for a call in the member's name. Where they have left while the phone was looking, it is
 * dropped: it would go out in another one.
 */
export async function positionWhileMemberStays(wanted?: Wanted) {
  const dropForFormer = whileMemberStays();
  const here = await positionAlong(wanted);
  dropForFormer();
  return here;
}

/** A phone in another language says "State of Espírito Santo". */
const estadoIn = (name: string) =>
  name === 'Federal District'
    ? 'Distrito Federal'
    : (ESTADOS.find(({ estado }) => name.endsWith(estado))?.estado ?? name);

export async function getGeocodePosition(): Promise<Place | undefined> {
  const here = await getPosition({ recent: true });
  if (!here) return undefined;
  try {
    const [place] = await geocoder.placesAt({ latitude: here.lat, longitude: here.lng });
    return (
      place && {
        cidade: place.locality || place.subAdminArea || '',
        uf: transformUF(estadoIn(place.adminArea ?? '')),
        position: here,
      }
    );
  } catch {
    return undefined;
  }
}

export async function getGeocodeAddress(address: string) {
  try {
    const [place] = await geocoder.placesFor(address);
    return place && { lat: place.position.latitude, lng: place.position.longitude };
  } catch {
    return undefined;
  }
}

/** Asks for access to the position, unless the member has decided or `ask` is false. */
export const locationPermission = (ask = true) =>
  ask ? permissions.request('location') : permissions.check('location');

/** Whether the position may be read; absent until known, and checked again on every return. */
export function useLocationPermission() {
  const [granted, setGranted] = useState<boolean>();

  useEffect(() => {
    const show = (answer: Answer) => setGranted(answer === 'granted');
    // A phone that cannot say must keep nobody waiting.
    const refuse = () => setGranted(false);
    let before = appEvents.state();
    locationPermission().then(show, refuse);
    return appEvents.onState((state) => {
      if (before !== 'active' && state === 'active') locationPermission(false).then(show, refuse);
      before = state;
    });
  }, []);

  return granted;
}
