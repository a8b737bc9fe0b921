/*
 * Turns a frame function into a video by piping raw pixels, frame after frame, to the standard
 * input of an ffmpeg process. The process must have started before the first write, and closing
 * its input is what tells it the film is complete.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';

import { svg } from './canvas';
import type { Shape } from './canvas';
import { drawn } from './render';

const [DENSITY, RATE] = [2, 24];

type Film = {
  file: string;
  width: number;
  height: number;
  seconds: number;
  /** `t` runs from 0 to 1. */
  frameAt: (t: number) => Shape[];
  /** An ffmpeg source; without one the film is silent. */
  sound?: string;
};

async function encode({ file, width, height, seconds, frameAt, sound }: Film): Promise<void> {
  const frames = `-f rawvideo -pix_fmt rgba -s ${width * DENSITY}x${height * DENSITY} -r ${RATE} -i -`;
  const picture =
    '-c:v libx264 -crf 25 -tune animation -vf scale=out_color_matrix=bt709 -pix_fmt yuv420p -colorspace bt709';
  const audio = sound ? `-f lavfi -i ${sound} -c:a aac -b:a 32k` : '-an';
  const options = `-y -v error ${frames} ${audio} ${picture} -movflags +faststart`;
  // The options are split at spaces, so none of them, the sound included, may hold one; the file
  // path is added afterwards and may.
  const encoder = spawn('ffmpeg', [...options.split(' '), file], {
    stdio: ['pipe', 'inherit', 'inherit'],
  });
  await once(encoder, 'spawn');
  for (let frame = 0; frame < seconds * RATE; frame += 1) {
    const markup = svg(width, height, frameAt(frame / (seconds * RATE)));
    const pixels = await drawn(markup, DENSITY).raw().toBuffer();
    // A full pipe buffer returns false; waiting for the drain keeps frames from piling up in
    // memory.
    if (!encoder.stdin.write(pixels)) await once(encoder.stdin, 'drain');
  }
  encoder.stdin.end();
  const [code] = await once(encoder, 'close');
  if (code !== 0) throw new Error(`ffmpeg ended with ${code}`);
}

/** The whole work of a script: a failure is its exit code. */
export const makeFilm = (film: Film) =>
  void encode(film).catch((error: unknown) => {
    console.error(error);
    process.exitCode = 1;
  });
