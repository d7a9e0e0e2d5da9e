import { useEffect, useState } from 'react';
import { CLIENT_CREDENTIAL, isBackEnd, refreshTokenExpirado } from '@/core/http';
import { useAppSelector } from '@/core/store';

export interface Source {
  uri: string;
  headers?: Record<string, string>;
}

/**
 * For pictures that the back end shows to members alone. The sources are for `expo-image`, which
 * sends their headers in a browser too; `Picture` joins the two.
 */
export function useImage() {
  const token = useAppSelector(({ auth }) => auth.accessToken);
  const [isChecked, setChecked] = useState(false);

  useEffect(() => {
    // If the renewal fails, so does the picture, and whoever shows it tells.
    const end = () => setChecked(true);
    refreshTokenExpirado().then(end, end);
  }, []);

  /** The token goes to the back end alone, and never an expired one: until then there is no source. */
  function getImageSource(uri: string, headers?: Source['headers']): Source | undefined {
    if (!isBackEnd(uri)) return { uri, headers };
    if (!isChecked) return undefined;
    const Authorization = token ? `Bearer ${token}` : CLIENT_CREDENTIAL;
    return { uri, headers: { ...headers, Authorization } };
  }

  return { getImageSource };
}
