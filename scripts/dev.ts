// `npm run dev`: the app with live reload and the local back end, on one port.
import { loadBuildConfig } from '../config/build-config';
import { ended, main, startExpo } from './run';
import { liveApp, serve } from './server';
import { welcome } from './welcome';

main(async () => {
  loadBuildConfig();
  const port = Number(process.env.PORT ?? 8080);
  const bundlerPort = port + 1;
  const { address } = await serve(liveApp(bundlerPort), port);
  const bundler = startExpo(['start', '--localhost', '--port', String(bundlerPort)], {
    env: { CI: '' },
  });
  process.on('exit', () => bundler.kill());
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(0));
  welcome(address);
  process.exit(await ended(bundler));
});
