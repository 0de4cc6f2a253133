import { readFile, stat } from "node:fs/promises";
import { join, resolve, sep } from "node:path";

/** Answers a page's request for `nebrix-gameart://local/<system>/<file>.webp` from the folder of game art. */
export async function serveGameArt(artRoot: string, url: string): Promise<Response> {
  try {
    const { host, pathname } = new URL(url);
    const pieces = pathname.split("/").filter(Boolean);
    const [system, file] = pieces;
    if (host.toLowerCase() !== "local" || pieces.length !== 2 || !system || !file) return refuse(404);
    const names = [decodeURIComponent(system), decodeURIComponent(file)];
    if (names.some(isUnsafe) || !names[1]?.toLowerCase().endsWith(".webp")) return refuse(403);
    const root = resolve(artRoot);
    const target = join(root, ...names);
    if (!target.toLowerCase().startsWith((root + sep).toLowerCase())) return refuse(403);
    if (!(await stat(target)).isFile()) return refuse(404);
    return new Response(await readFile(target), {
      headers: { "Content-Type": "image/webp", "Cache-Control": "public, max-age=86400" },
    });
  } catch {
    // A missing file, a malformed address or an unreadable picture: the page draws its placeholder.
    return refuse(404);
  }
}

function isUnsafe(name: string): boolean {
  return name === "" || name === "." || name === ".." || /[/\\:\0]/.test(name);
}

function refuse(status: 403 | 404): Response {
  return new Response(status === 403 ? "Forbidden" : "Not Found", { status });
}
