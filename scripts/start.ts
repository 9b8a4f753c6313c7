/** Starts the agency server and the app, for the browser and for phones on the same network. */
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { networkInterfaces } from 'node:os';
import { setTimeout as wait } from 'node:timers/promises';
import { parseProjectEnv } from '@expo/env';
import { login } from '../server/customers';
import { startAgency, trialAccounts } from '../server/start';

/** As Expo reads them: what the shell says comes before what `.env` says. */
const settings: NodeJS.ProcessEnv = {
  ...parseProjectEnv('.', { mode: 'development', silent: true }).env,
  ...process.env,
};

const port = (setting: string, usual: number) => {
  const value = Number(settings[setting] || usual);
  if (Number.isInteger(value) && value > 0 && value < 65536) return value;
  throw new Error(`The setting ${setting} must be a port number.`);
};

const mustBeFree = (setting: string, wanted: number) =>
  new Promise<void>((resolve, reject) => {
    const probe = createServer()
      .once('error', () =>
        reject(new Error(`Port ${wanted} is in use. Choose another with the setting ${setting}.`)),
      )
      .listen(wanted, () => probe.close(() => resolve()));
  });

/** A phone finds this machine under its address on the network. */
const ownAddress = () =>
  Object.values(networkInterfaces())
    .flat()
    .find((each) => each?.family === 'IPv4' && !each.internal)?.address ?? 'localhost';

/** Comes last, below everything that Expo writes while it starts. */
const welcome = async (appPort: number) => {
  const app = `http://localhost:${appPort}`;
  while (!(await fetch(`${app}/status`).catch(() => undefined))) await wait(200);
  console.log(
    [
      `\nVelko: ${app} (in a phone's browser: http://${ownAddress()}:${appPort})`,
      `Sign in with the password ${login.password}. Each account has a family and a card:`,
      ...Object.entries(trialAccounts).map(([country, { user }]) => `  ${country}: ${user.email}`),
      '',
    ].join('\n'),
  );
};

const start = async () => {
  const agencyPort = port('AGENCY_PORT', 4000);
  const appPort = port('APP_PORT', 8081);
  await mustBeFree('AGENCY_PORT', agencyPort);
  await mustBeFree('APP_PORT', appPort);
  const agency = await startAgency(agencyPort);
  const address = `http://${ownAddress()}:${agencyPort}/api`;
  const expo = spawn('npx', ['expo', 'start', '--web', '--port', String(appPort)], {
    stdio: 'inherit',
    env: {
      ...process.env,
      EXPO_PUBLIC_API_URL: settings.EXPO_PUBLIC_API_URL || address,
      EXPO_PUBLIC_MAPS_ADDRESS: settings.EXPO_PUBLIC_MAPS_ADDRESS || address,
    },
  });
  expo.on('exit', async (code) => {
    await agency.close();
    process.exit(code ?? 0);
  });
  await welcome(appPort);
};

start().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
