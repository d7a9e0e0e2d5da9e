/*
 * Draws a microphone where speech and permission allow it, and opens a panel that listens. A press
 * hides the keyboard, asks for the microphone and then mounts the lazy panel inside a `Boundary`;
 * the recognised text goes from the panel straight to `onText`.
 */
import { useEffect, useState } from 'react';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { useInView } from '@/core/hooks';
import { usePermission } from '@/core/permissions';
import { appEvents } from '@/platform/appEvents';
import { device } from '@/platform/device';
import { permissions } from '@/platform/permissions';
import { speech } from '@/platform/speech';
import { type Blame, Boundary, tellNotOpened } from '@/ui/Boundary';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/kit/Touchable';
import { slopAround } from '@/ui/kit/touchSize';
import { lazyComponent } from '@/ui/lazyComponent';
import { colors } from '@/ui/theme';

const VoicePanel = lazyComponent(() => import('./VoicePanel'), 'VoicePanel');

const ICON = 18;

/** Every iPhone understands speech; an Android phone has to be asked. */
export function useComandoVoz() {
  // Starts as true, so an Android phone shows the microphone until it answers no or the question
  // fails.
  const [habilitarVoz, setVoiceOn] = useState(true);
  useEffect(() => {
    if (device.os === 'android') speech.available().then(setVoiceOn, () => setVoiceOn(false));
  }, []);
  return { habilitarVoz };
}

/** A microphone that hands on what the member says. */
export function VoiceSearch({ onText }: { onText: (text: string) => void }) {
  const { habilitarVoz } = useComandoVoz();
  const isAllowed = usePermission(FUNCIONALIDADES.FUNC_BUSCA_FUNCIONALIDADES_POR_VOZ);
  // Undefined until the first opening, so the panel isn't mounted before it is wanted. 'closed'
  // keeps it mounted but hidden, unlike undefined.
  const [panel, setPanel] = useState<'open' | 'closed'>();
  const isInView = useInView();
  if (!habilitarVoz || !isAllowed) return null;

  const listen = async () => {
    appEvents.hideKeyboard();
    // A failed request becomes undefined, which isn't 'denied' and so still opens the panel.
    const answer = await permissions.request('microphone').catch(() => undefined);
    // The panel itself explains a microphone that is blocked for good, or doesn't answer.
    if (answer !== 'denied' && isInView()) setPanel('open');
  };

  // Going back to undefined, not 'closed', unmounts the failed boundary, so the next press mounts
  // a new one.
  const giveUp = (blame: Blame) => {
    setPanel(undefined);
    tellNotOpened(blame);
  };

  return (
    <>
      <Touchable accessibilityLabel="Buscar por voz" hitSlop={slopAround(ICON)} onPress={listen}>
        <Icon color={colors.green} name="microphone" size={ICON} />
      </Touchable>
      {panel && (
        <Boundary onFail={giveUp}>
          <VoicePanel
            isVisible={panel === 'open'}
            onClose={() => setPanel('closed')}
            onText={onText}
          />
        </Boundary>
      )}
    </>
  );
}
