/*
 * Starts the local backend on the chosen port, prints its addresses and then warms up the
 * pictures. An invalid or taken port ends the process with a message and exit code 1.
 */
import { warmUpPictures } from './pictures/routes.ts';
import { PortTakenError, startBackend } from './server.ts';

const DEFAULT_PORT = 4400;
const HIGHEST_PORT = 65_535;

function giveUp(reason: string): never {
  console.error(reason);
  process.exit(1);
}

// A test that started this may end without a word.
process.once('disconnect', () => process.exit());

/**
 * An empty PORT gives 4400, but "0" is a non-empty string and stays 0.
 */
const port = Number(process.env.PORT || DEFAULT_PORT);
// Two ports in a row are needed, so 65,534 is the last one accepted.
if (!Number.isInteger(port) || port < 0 || port >= HIGHEST_PORT) {
  giveUp(`PORT must be a whole number below ${HIGHEST_PORT}, not "${process.env.PORT}".`);
}

try {
  const { uae, ksa, own } = await startBackend({
    port,
    webRoot: process.env.WEB_BUILD || undefined,
    devServer: process.env.DEV_SERVER,
  });
  console.log(`UAE  ${uae}`);
  console.log(`KSA  ${ksa}`);
  const alsoAt = own ? `, and at ${own}_control/code?phone=971…` : '';
  console.log(`No text message is sent: one-time codes appear here${alsoAt}`);
  await warmUpPictures();
} catch (error) {
  if (!(error instanceof PortTakenError)) throw error;
  giveUp(
    `${error.message} Two free ports in a row are needed; name the first, as in PORT=${port + 100} npm start`,
  );
}
