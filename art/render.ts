/**
 * Draws the program's pictures from the SVG files beside this script: `npx tsx art/render.ts`.
 * The pictures are committed; run this after changing a drawing.
 */

import { mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import { crc32, deflateSync } from "node:zlib";
import { chromium } from "playwright-core";
import { findBrowser } from "../src/host/browser.ts";

interface Drawing {
  source: string;
  /** The part of the drawing to show, as an SVG view box. */
  view: string;
  width: number;
  height: number;
}

interface Pixels {
  width: number;
  height: number;
  rgba: Uint8Array;
}

type Picture = Pixels & { webp: Buffer };

const art = dirname(fileURLToPath(import.meta.url));
const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage();

const logo = await draw({ source: "brand.svg", view: "0 0 14 14", width: 560, height: 560 });
const markAndName = await draw({ source: "brand.svg", view: "0 17 58 13", width: 696, height: 156 });
const featured = await draw({ source: "featured-art.svg", view: "0 0 1600 900", width: 1280, height: 720 });
const icons = await Promise.all(
  [16, 24, 32, 48, 64, 128, 256].map(size =>
    draw({ source: "brand.svg", view: "16 0 16 16", width: size, height: size }),
  ),
);
await browser.close();

save("src/ui/public/nebrix_access_logo.png", png(logo));
save("src/ui/public/nebrix_home_brand_beta_v1.png", png(markAndName));
save("src/ui/public/games/kof2002/featured_art.png", png(withoutGrain(featured)));
save("installation/Assets/GameArt/Arcade_MAME/kof2002.webp", featured.webp);
save("installation/Assets/nebrix_pro.ico", ico(icons));

async function draw({ source, view, width, height }: Drawing): Promise<Picture> {
  const root = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${view}">`;
  const svg = readFileSync(join(art, source), "utf8").replace(/<svg[^>]*>/, root);
  const drawn = await page.evaluate(
    async ({ address, width, height }) => {
      const image = new Image();
      image.src = address;
      await image.decode();
      const canvas = new OffscreenCanvas(width, height);
      const context = canvas.getContext("2d");
      if (!context) throw new Error("The browser has no canvas.");
      context.drawImage(image, 0, 0);
      const webp = await canvas.convertToBlob({ type: "image/webp", quality: 0.9 });
      return {
        rgba: Array.from(context.getImageData(0, 0, width, height).data),
        webp: Array.from(new Uint8Array(await webp.arrayBuffer())),
      };
    },
    { address: `data:image/svg+xml,${encodeURIComponent(svg)}`, width, height },
  );
  return { width, height, rgba: Uint8Array.from(drawn.rgba), webp: Buffer.from(drawn.webp) };
}

/** The browser draws gradients with a fine grain that a PNG can hardly compress; this evens it out. */
function withoutGrain({ width, height, rgba }: Pixels): Pixels {
  const reach = 3;
  const grain = 4;
  const even = Uint8Array.from(rgba);
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      for (let channel = 0; channel < 3; channel++) {
        const at = (y * width + x) * 4 + channel;
        const own = rgba[at] ?? 0;
        let sum = 0;
        let count = 0;
        for (let row = Math.max(0, y - reach); row <= Math.min(height - 1, y + reach); row++) {
          for (let column = Math.max(0, x - reach); column <= Math.min(width - 1, x + reach); column++) {
            const near = rgba[(row * width + column) * 4 + channel] ?? 0;
            if (Math.abs(near - own) > grain) continue;
            sum += near;
            count++;
          }
        }
        even[at] = Math.round(sum / count);
      }
    }
  }
  return { width, height, rgba: even };
}

/** The browser's own PNGs are twice as large. */
function png({ width, height, rgba }: Pixels): Buffer {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 6], 8); // eight bits a channel, colour with transparency
  const rows = Buffer.alloc(height * (width * 4 + 1));
  for (let y = 0; y < height; y++) {
    rows.set(rgba.subarray(y * width * 4, (y + 1) * width * 4), y * (width * 4 + 1) + 1);
  }
  return Buffer.concat([
    Buffer.from("\x89PNG\r\n\x1a\n", "latin1"),
    chunk("IHDR", header),
    chunk("IDAT", deflateSync(rows, { level: 9 })),
    chunk("IEND", Buffer.alloc(0)),
  ]);
}

function chunk(type: string, data: Buffer): Buffer {
  const content = Buffer.concat([Buffer.from(type, "latin1"), data]);
  const length = Buffer.alloc(4);
  length.writeUInt32BE(data.length);
  const sum = Buffer.alloc(4);
  sum.writeUInt32BE(crc32(content));
  return Buffer.concat([length, content, sum]);
}

/** An icon file: a directory of sixteen bytes an entry, then the pictures as PNGs. */
function ico(pictures: Pixels[]): Buffer {
  const files = pictures.map(png);
  const directory = Buffer.alloc(6 + 16 * files.length);
  directory.writeUInt16LE(1, 2); // an icon, not a cursor
  directory.writeUInt16LE(files.length, 4);
  let start = directory.length;
  for (const [index, file] of files.entries()) {
    const entry = 6 + 16 * index;
    const size = pictures[index]?.width ?? 0;
    directory.set([size % 256, size % 256], entry); // 256 is written as 0
    directory.writeUInt16LE(1, entry + 4);
    directory.writeUInt16LE(32, entry + 6);
    directory.writeUInt32LE(file.length, entry + 8);
    directory.writeUInt32LE(start, entry + 12);
    start += file.length;
  }
  return Buffer.concat([directory, ...files]);
}

function save(name: string, content: Buffer): void {
  const path = join(art, "..", name);
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, content);
  console.log(`${name}: ${Math.ceil(content.length / 1024)} KB`);
}
