/*
 * Starts a program, feeds it the optional input and settles one promise with its output or its
 * failure.
 */
import { spawn } from 'node:child_process';

/** Runs a program and gives back what it prints. */
export function run(command: string, args: string[], input?: Buffer): Promise<Buffer> {
  return new Promise((resolve, reject) => {
    const child = spawn(command, args);
    const out: Buffer[] = [];
    let trouble = '';
    child.stdout.on('data', (data) => out.push(data));
    child.stderr.on('data', (data) => {
      trouble += data;
    });
    // A program may quit before it has read all its input; without a listener that error would end
    // this process too.
    child.stdin.on('error', () => {});
    child.stdin.end(input);
    child.on('error', reject);
    child.on('close', (code) => {
      if (code) reject(new Error(`${command}: ${trouble.slice(-800)}`));
      else resolve(Buffer.concat(out));
    });
  });
}
