// `npm start`: the built app and the local back end, on one port.
import { buildWeb, WEB_FOLDER } from './build';
import { main } from './run';
import { builtApp, serve, wantedPort } from './server';
import { welcome } from './welcome';

main(async () => {
  // The port comes first: nobody waits for a build to hear that it is in use.
  const { address } = await serve(builtApp(WEB_FOLDER), wantedPort());
  await buildWeb();
  welcome(address);
});
