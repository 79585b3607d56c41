import {spawn} from 'node:child_process';
import {fileURLToPath} from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

/** Runs a command in the project's folder and fails when it fails. */
export const run = (command, args, {env, ...options} = {}) =>
  new Promise((resolve, reject) => {
    const child = spawn(command, args, {
      cwd: root,
      stdio: 'inherit',
      env: {...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...env},
      ...options,
    });
    child.on('error', reject);
    child.on('exit', (code) =>
      code === 0 ? resolve() : reject(new Error(`${command} ${args.join(' ')}: exit ${code}`)),
    );
  });

/** The same, and gives what the command printed. */
export async function capture(command, args) {
  const child = spawn(command, args, {cwd: root, stdio: ['ignore', 'pipe', 'inherit']});
  let output = '';
  for await (const part of child.stdout) {
    process.stdout.write(part);
    output += part;
  }
  return output;
}
