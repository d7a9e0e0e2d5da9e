import { Component, type ReactNode, Suspense, useEffect } from 'react';
import { say } from '@/core/say';
import { clock } from '@/platform/clock';
import { crashReports } from '@/platform/crashReports';
import { forgetFailures, isNotLoaded } from './lazyComponent';

/** Code that could not be loaded is the connection's fault, anything else is ours. */
export type Blame = 'connection' | 'app';

export interface Failure {
  blame: Blame;
  retry: () => void;
}

interface BoundaryProps {
  children: ReactNode;
  /** Stands in while the part's code is on its way. */
  waiting?: ReactNode;
  /** Stands in when it has failed. Without it the wait goes on, and missing code is asked for again. */
  failed?: (failure: Failure) => ReactNode;
  onFail?: (blame: Blame) => void;
}

/** Around a page, dialog or overlay: waits for its code, and keeps its errors from all the rest. */
export class Boundary extends Component<BoundaryProps, { blame?: Blame }> {
  override state: { blame?: Blame } = {};

  static getDerivedStateFromError = (error: unknown) => ({ blame: blameFor(error) });

  override componentDidCatch(error: unknown) {
    const blame = blameFor(error);
    if (blame === 'app') crashReports.error(error);
    forgetFailures();
    this.props.onFail?.(blame);
  }

  retry = () => this.setState({ blame: undefined });

  override render() {
    const { children, waiting, failed } = this.props;
    const { blame } = this.state;
    if (!blame) return <Suspense fallback={waiting}>{children}</Suspense>;
    if (failed) return failed({ blame, retry: this.retry });
    return (
      <>
        {waiting}
        {blame === 'connection' && <Later run={this.retry} />}
      </>
    );
  }
}

const blameFor = (error: unknown): Blame => (isNotLoaded(error) ? 'connection' : 'app');

const PAUSE = 5000;

function Later({ run }: { run: () => void }) {
  useEffect(() => clock.after(PAUSE, run), [run]);
  return null;
}

export const EXPLANATIONS: Record<Blame, string> = {
  connection: 'Verifique sua conexão e tente novamente.',
  app: 'Ocorreu um erro no aplicativo. Tente novamente.',
};

/** For a dialog that the member pressed for. Its owner closes it, so the next press tries anew. */
export function tellNotOpened(blame: Blame) {
  say('error', `Não foi possível abrir. ${EXPLANATIONS[blame]}`);
}
