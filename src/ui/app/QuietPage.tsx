import { classes } from "./classes.ts";
import { Icon, type IconName } from "./Icon.tsx";

/** Stands for a page that this version does not have yet. */
export function QuietPage({ icon, title, className }: { icon: IconName; title: string; className: string }) {
  return (
    <section className={classes("quiet-page", className)}>
      <Icon name={icon} />
      <h1>{title}</h1>
      <p>Esta página llegará en una próxima versión de Nebrix.</p>
    </section>
  );
}
