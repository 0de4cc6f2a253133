import * as tls from "node:tls";

/**
 * Retries a request with the system's own certificates if the server's signer is unknown. Many antivirus
 * programs inspect HTTPS, and only Windows knows their certificates.
 */
export async function withSystemCertificates<Answer>(send: () => Promise<Answer>): Promise<Answer> {
  try {
    return await send();
  } catch (error) {
    if (!UNKNOWN_SIGNERS.has((error as NodeJS.ErrnoException).code ?? "")) throw error;
    trusted ??= trustSystem();
    if (!trusted) throw error;
    return await send();
  }
}

const UNKNOWN_SIGNERS = new Set([
  "SELF_SIGNED_CERT_IN_CHAIN",
  "UNABLE_TO_GET_ISSUER_CERT_LOCALLY",
  "UNABLE_TO_VERIFY_LEAF_SIGNATURE",
]);

/** Whether the system's certificates are trusted; undefined until needed, as reading them takes a moment. */
let trusted: boolean | undefined;

interface NewerTls {
  getCACertificates?(type: "default" | "system"): string[];
  setDefaultCACertificates?(certificates: readonly string[]): void;
}

function trustSystem(): boolean {
  const { getCACertificates, setDefaultCACertificates }: typeof tls & NewerTls = tls;
  if (!getCACertificates || !setDefaultCACertificates) return false;
  setDefaultCACertificates([...getCACertificates("default"), ...getCACertificates("system")]);
  return true;
}
