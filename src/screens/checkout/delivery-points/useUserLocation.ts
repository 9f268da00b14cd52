import { noop } from 'es-toolkit';
import { useEffect, useState } from 'react';
import { location } from '@/platform/location/location';

const TIMEOUT = 15_000;

async function findUser() {
  const isAllowed = (await location.checkPermission()) || (await location.requestPermission());
  return isAllowed ? location.getLatestLocation(TIMEOUT) : undefined;
}

/** `locate` asks for the permission if need be. A refusal or a time-out gives no position. */
export function useUserLocation() {
  const [isAllowed, setIsAllowed] = useState(false);
  useEffect(() => {
    location.checkPermission().then(setIsAllowed, noop);
    return location.onPermissionChange(setIsAllowed);
  }, []);
  return { isAllowed, locate: () => findUser().catch(() => undefined) };
}
