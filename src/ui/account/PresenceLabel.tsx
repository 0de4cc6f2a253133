export type Presence = "online" | "away";

export function presenceLabel(presence: unknown): string {
  return presence === "away" ? "Ausente" : "En línea";
}

export function PresenceLabel({ presence }: { presence: Presence }) {
  return (
    <span className={`presence ${presence}`}>
      <span className={`presence-dot ${presence}`} />
      {presenceLabel(presence)}
    </span>
  );
}
