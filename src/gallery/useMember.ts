import { useEffect, useState } from 'react';
import { initAuthUser, login } from '@/core/session';
import { useAppDispatch } from '@/core/store';

/** Signs in a person of the local back end, for what needs a member. Tells when they are there. */
export function useMember() {
  const dispatch = useAppDispatch();
  const [isSignedIn, setSignedIn] = useState(false);
  useEffect(() => {
    const enter = async () => {
      const [token, record] = await login({ username: 'marina@example.com', password: 'abc12345' });
      await initAuthUser(dispatch, token, record);
      setSignedIn(Boolean(record));
    };
    void enter();
  }, [dispatch]);
  return isSignedIn;
}
