import { expect, test, vi } from "vitest";
import { withSystemCertificates } from "./certificates.ts";

const store = vi.hoisted(() => ({ current: ["ours"] }));
vi.mock("node:tls", () => ({
  getCACertificates: (type: string) => (type === "system" ? ["scanner's"] : store.current),
  setDefaultCACertificates(certificates: string[]) {
    store.current = certificates;
  },
}));

test("a request is repeated only if the system alone knows the server's signer", async () => {
  const failure = (code: string) => Object.assign(new Error(code), { code });
  const send = vi.fn(async () => {
    if (!store.current.includes("scanner's")) throw failure("SELF_SIGNED_CERT_IN_CHAIN");
    return "answer";
  });
  expect(await withSystemCertificates(send)).toBe("answer");
  expect(store.current).toEqual(["ours", "scanner's"]);

  const expired = vi.fn().mockRejectedValue(failure("CERT_HAS_EXPIRED"));
  await expect(withSystemCertificates(expired)).rejects.toThrow("CERT_HAS_EXPIRED");
  expect(expired).toHaveBeenCalledTimes(1);
});
