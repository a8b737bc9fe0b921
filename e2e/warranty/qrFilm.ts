import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { prepareZXingModule, writeBarcode } from 'zxing-wasm/writer';

const [WIDTH, HEIGHT, MODULE] = [640, 480, 8];
const [BLACK, WHITE, NO_COLOUR] = [16, 235, 128];

export const QR_FILM = resolve('dist/qr-code.y4m');

/** A film of one frame, which shows this text as a QR code. */
export const filmQrCode = async (text: string) => {
  const program = readFileSync(require.resolve('zxing-wasm/writer/zxing_writer.wasm'));
  prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(program).buffer } });
  const { data, width, height } = (await writeBarcode(text, { format: 'QRCode' })).symbol;

  const light = Buffer.alloc(WIDTH * HEIGHT, WHITE);
  const [left, top] = [(WIDTH - width * MODULE) / 2, (HEIGHT - height * MODULE) / 2];
  for (let y = 0; y < height * MODULE; y += 1)
    for (let x = 0; x < width * MODULE; x += 1)
      if (data[Math.floor(y / MODULE) * width + Math.floor(x / MODULE)] === 0)
        light[(top + y) * WIDTH + left + x] = BLACK;

  const header = Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420jpeg\nFRAME\n`);
  mkdirSync('dist', { recursive: true });
  writeFileSync(QR_FILM, Buffer.concat([header, light, Buffer.alloc(light.length / 2, NO_COLOUR)]));
};
