import { useEffect, useState } from 'react';
import { initAuthUser, login } from '@/core/session';

/** Signs in a person of the local back end, for what needs a member. Tells when they are there. */
export function useMember(name = 'marina') {
  const [isSignedIn, setSignedIn] = useState(false);
  useEffect(() => {
    const enter = async () => {
      const signIn = await login({ username: `${name}@example.com`, password: 'abc12345' });
      if (signIn.ok) await initAuthUser(signIn.data);
      setSignedIn(signIn.ok);
    };
    void enter();
  }, [name]);
  return isSignedIn;
}
