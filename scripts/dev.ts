// `npm run dev`: the app with live reload and the local back end, on one port.
import { requireBuildConfig } from '../config/build-config';
import { ended, main, startExpo } from './run';
import { checkPort, liveApp, serve, wantedPort } from './server';
import { welcome } from './welcome';

main(async () => {
  requireBuildConfig();
  const port = wantedPort();
  const bundlerPort = port + 1;
  const { address } = await serve(liveApp(bundlerPort), port);
  await checkPort(bundlerPort);
  const bundler = startExpo(['start', '--localhost', '--port', String(bundlerPort)], {
    env: { CI: '' },
  });
  welcome(address);
  process.exit(await ended(bundler));
});
