import { useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { useUsuario } from '@/core/slices';
import type { FormHandle } from '@/forms/Form';
import { Content } from '@/ui/kit/Content';
import { EmptyState } from '@/ui/kit/EmptyState';
import { LoadContent } from '@/ui/kit/LoadContent';
import { Shield } from '@/ui/kit/Shield';
import { CancelDebitoDialog } from './CancelDebitoDialog';
import { FormDebito } from './FormDebito';
import { isInForce } from './record';
import { StatusDebito } from './StatusDebito';
import type { RegistroDebito } from './services';
import { useDebitoAutomatico } from './useDebitoAutomatico';

const TITLE = 'Débito Automático';

const NOT_LOADED = 'Não foi possível carregar os dados do débito automático';

/** Asks for the bills to be debited from an account, follows the request, and takes it back. */
export function DebitoAutomatico() {
  const hasCard = Boolean(useUsuario()?.cartao);
  const page = useRef<ScrollView>(null);
  const form = useRef<FormHandle>(null);
  const { debito, request, isSaving, cancel, isCancelling } = useDebitoAutomatico({
    startOver: () => page.current?.scrollTo({ animated: false, y: 0 }),
    saved: () => form.current?.saved(),
    ended: () => form.current?.cleanForm(),
  });
  const [isAsking, setAsking] = useState(false);
  // The question is about what was read, whatever the page shows by its answer.
  const [read, setRead] = useState<RegistroDebito>();

  function ask(record: RegistroDebito) {
    setRead(record);
    // A cancellation must not overtake an update that is on its way.
    setAsking(!isSaving);
  }

  if (!hasCard)
    return (
      <Content fixedBar title={TITLE}>
        <EmptyState />
      </Content>
    );
  return (
    <LoadContent
      failure={{ text: NOT_LOADED }}
      fixedBar
      load={debito}
      scrollRef={page}
      title={TITLE}
    >
      {(record) => (
        <>
          {record.habilitado && !isInForce(record) ? (
            <View>
              <StatusDebito onCancel={() => ask(record)} record={record} />
              {/* It comes where the form's button was just pressed. */}
              <Shield />
            </View>
          ) : (
            <FormDebito
              debito={debito}
              form={form}
              isSaving={isSaving}
              onCancel={() => ask(record)}
              onSubmit={request}
              record={record}
            />
          )}
          {read && (
            <CancelDebitoDialog
              isInForce={isInForce(read)}
              isSending={isCancelling}
              isVisible={isAsking}
              onClose={() => setAsking(false)}
              onConfirm={() => cancel(read).then(() => setAsking(false))}
            />
          )}
        </>
      )}
    </LoadContent>
  );
}
