import { useState } from 'react';
import { LayoutAnimation } from 'react-native';

/** Whether something is unfolded, and the press that changes it with a fade. */
export function useFold(startsOpen = false, duration = 150) {
  const [isOpen, setOpen] = useState(startsOpen);

  function toggle() {
    LayoutAnimation.configureNext(LayoutAnimation.create(duration, 'easeInEaseOut', 'opacity'));
    setOpen(!isOpen);
  }

  return [isOpen, toggle] as const;
}
