import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useIsCovered } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import { useNavigation } from '@/core/navigation';
import { returnTo } from '@/core/navigation/pages';
import type { PushData } from '@/platform/push';
import { setNotificationSuppressionRoute } from './push';

interface Subject {
  page: string;
  id: string | number;
  show: () => void;
}

/** What the open screens are about, the latest last. */
let subjects: Subject[] = [];

/** Shows the screen that is about this already, if there is one. */
export function returnToSubject({ page, id }: PushData) {
  const subject = subjects.findLast((each) => each.page === page && String(each.id) === String(id));
  subject?.show();
  return subject !== undefined;
}

/**
 * For a screen that is told by itself what notifications tell of, such as a chat. While it is in
 * view those of its page stay hidden, and a tapped one about the same `id` leads back to it. Without
 * an `id` it is told of nothing any more.
 */
export function useOwnNotifications(page: string, id: Maybe<string | number>) {
  const navigation = useNavigation();
  const isCovered = useIsCovered();
  const isTold = id != null;
  useEffect(() => {
    if (isCovered || !isTold) return undefined;
    setNotificationSuppressionRoute(page);
    return () => setNotificationSuppressionRoute();
  }, [isCovered, isTold, page]);

  const { key } = useRoute();
  const show = useEffectEvent(() => returnTo(navigation, key));
  useEffect(() => {
    if (id == null) return undefined;
    const subject = { page, id, show: () => show() };
    subjects = [...subjects, subject];
    return () => {
      subjects = subjects.filter((other) => other !== subject);
    };
  }, [page, id]);
}
