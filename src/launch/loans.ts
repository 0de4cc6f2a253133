/**
 * Files that an emulator needs only while it runs. Several runs may share them, so they are taken back when the
 * last one has ended.
 */
const borrowers = new Map<string, number>();

export function isLent(path: string): boolean {
  return borrowers.has(path);
}

/** Counts one more run; what it returns is called, once or more often, when that run is over. */
export function lend(path: string, takeBack: () => void): () => void {
  borrowers.set(path, (borrowers.get(path) ?? 0) + 1);
  let over = false;
  return () => {
    if (over) return;
    over = true;
    const left = (borrowers.get(path) ?? 1) - 1;
    if (left > 0) borrowers.set(path, left);
    else {
      borrowers.delete(path);
      takeBack();
    }
  };
}
