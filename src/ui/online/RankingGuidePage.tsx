import { Fragment, type ReactNode } from "react";
import { firstToFormats } from "../../common/competitive-games.ts";
import { Backdrop } from "../elements/Backdrop.tsx";
import { rankTiers } from "./display.ts";
import { RankBadge } from "./Marks.tsx";
import "./ranking-guide.css";

/** Tells players how the competitive ranking works. */
export function RankingGuidePage() {
  return (
    // biome-ignore lint/a11y/noNoninteractiveTabindex: the keys scroll it.
    <section className="nebrix-ranking-guide-v2" aria-labelledby="ranking-guide" tabIndex={0}>
      <Backdrop />
      <header className="guide-opening">
        <div>
          <p className="kicker">NEBRIX COMPETITIVE</p>
          <h1 id="ranking-guide">
            Tu progreso.<span className="guide-accent"> Tu nivel. Tu lugar.</span>
          </h1>
          <p className="soft">
            El sistema competitivo de Nebrix quiere que cada ascenso valga algo sin convertir el ranking en
            una barrera interminable. Ganar desafíos y vencer a jugadores fuertes construye tu posición.
          </p>
          <ul>
            {["ELO visible", "Ranked opcional", "Ranking por juego"].map(tag => (
              <li key={tag} className="chip">
                {tag}
              </li>
            ))}
          </ul>
        </div>
        <figure className="guide-crown">
          <div>
            <strong>SSS</strong>
          </div>
          <figcaption className="kicker">UNA SOLA CORONA POR JUEGO</figcaption>
        </figure>
      </header>

      <Chapter
        number="01 · CALIBRACIÓN"
        title="Todo comienza con ?"
        lead="Antes de darte una letra pública, Nebrix necesita observar suficiente juego competitivo."
      >
        <div className="card guide-calibration">
          <RankBadge rank="?" large />
          <div>
            <p className="kicker">CALIBRACIÓN ACTIVA</p>
            <strong>ELO provisional interno: 1000</strong>
            <p className="soft">
              Mientras aparece ?, este valor existe solo para el cálculo interno y tu primera letra todavía no
              está decidida.
            </p>
          </div>
        </div>
        <ol className="guide-flow">
          {calibrationSteps.map(([name, text], index) => (
            <li key={name} className="card">
              <span className="guide-number">{index + 1}</span>
              <span className="kicker">{name}</span>
              <p>{text}</p>
            </li>
          ))}
        </ol>
        <p className="guide-aside">
          <span className="kicker">EJEMPLO</span> Si juegas un FT2 y después un FT5 reúnes 7 puntos de
          evidencia, así que todavía muestras ?. Con 3 más alcanzas el equivalente de un FT10. También puedes
          jugar directamente un FT10 o más largo.
        </p>
      </Chapter>

      <Chapter
        number="02 · RANGOS"
        title="La clasificación pertenece a cada juego."
        lead="Tu nivel en una sala no se traslada a otra: cada título construye su propia historia competitiva."
      >
        <div className="guide-tiers">
          {rankTiers.map(({ id, name, elo, tone, text }) => (
            <article key={id} className={`card guide-tier rank-${tone}`}>
              <strong>{name}</strong>
              <span className="kicker">{elo}</span>
              <p>{text}</p>
            </article>
          ))}
        </div>
      </Chapter>

      <Chapter
        number="03 · ELO"
        title="Importa a quién derrotaste."
        lead="La diferencia entre los dos jugadores decide cuánto vale una victoria o una derrota."
      >
        <div className="guide-cards">
          {opponents.map(({ sign, name, title, text }) => (
            <article key={name} className="card">
              <span className="guide-sign" aria-hidden="true">
                {sign}
              </span>
              <span className="kicker">{name}</span>
              <h3>{title}</h3>
              <p>{text}</p>
            </article>
          ))}
        </div>
        <div className="card guide-limit">
          <div>
            <p className="kicker">LÍMITE POR DESAFÍO</p>
            <strong>±32</strong>
          </div>
          <p>
            Una vez clasificado, ningún desafío mueve tu ELO más de 32 puntos. Una sola sorpresa nunca borra
            cientos de puntos de progreso.
          </p>
        </div>
      </Chapter>

      <Chapter
        number="04 · FORMATO"
        title="Una desafío larga aporta más evidencia."
        lead="El formato que se acuerda antes de empezar forma parte del reto competitivo. Un First To más largo da más confianza en el resultado, cada vez con menos diferencia."
      >
        <p className="guide-track">
          {firstToFormats.map((format, index) => (
            <Fragment key={format}>
              {index > 0 && <span aria-hidden="true">→</span>}
              <strong>{format}</strong>
            </Fragment>
          ))}
        </p>
        <div className="guide-ends">
          <p>
            <span className="kicker">FORMATOS CORTOS</span> Más rápidos y con mayor varianza.
          </p>
          <p>
            <span className="kicker">FORMATOS LARGOS</span> Más evidencia sobre quién fue mejor.
          </p>
        </div>
      </Chapter>

      <Chapter
        number="05 · RESULTADO"
        title="Ganaste la desafío. Eso es lo que cuenta."
        lead="El marcador interno se guarda para estadísticas y replays, pero nadie tiene que humillar a un rival para proteger su ELO."
      >
        <div className="guide-scores">
          <Score result="5 — 0" />
          <span className="guide-joint">=</span>
          <Score result="5 — 4" />
          <p>
            Con los mismos jugadores, el mismo ELO previo y el mismo formato, los dos resultados responden a
            la misma pregunta: quién ganó el FT.
          </p>
        </div>
      </Chapter>

      <Chapter number="06 · MODOS" title="Compite cuando quieras competir.">
        <div className="guide-modes">
          {modes.map(({ name, title, points }) => (
            <article key={name} className="card">
              <span className="kicker">{name}</span>
              <h3>{title}</h3>
              <ul>
                {points.map(point => (
                  <li key={point}>{point}</li>
                ))}
              </ul>
            </article>
          ))}
        </div>
      </Chapter>

      <Chapter
        number="07 · LA CIMA"
        title="SSS no es otro escalón de puntos."
        lead="Primero hay que alcanzar SS y después ser el jugador con el ELO más alto del juego."
      >
        <div className="guide-top">
          <p className="card">
            <span className="kicker">REQUISITO</span>
            <strong>2300+</strong> SS
          </p>
          <span className="guide-joint">+</span>
          <p className="card">
            <span className="kicker">POSICIÓN</span>
            <strong>#1</strong> DEL JUEGO
          </p>
          <span className="guide-joint">→</span>
          <p className="card crown">
            <strong>SSS</strong> LA CORONA CAMBIA DE DUEÑO
          </p>
        </div>
      </Chapter>

      <section className="guide-integrity" aria-labelledby="guide-integrity">
        <span className="guide-sign" aria-hidden="true">
          ◇
        </span>
        <div>
          <p className="kicker">INTEGRIDAD COMPETITIVA</p>
          <h2 id="guide-integrity">Cada resultado competitivo debe ser único.</h2>
          <p className="soft">
            El ranking está protegido contra resultados duplicados y patrones anormales. Jugar a menudo con la
            misma persona no es un problema: lo importante es detectar conductas pensadas para manipular el
            ELO.
          </p>
        </div>
      </section>
      <footer>
        <strong>NEBRIX COMPETITIVE SYSTEM</strong>
        <span className="soft">Juega. Demuestra tu nivel. Deja que el ranking hable.</span>
      </footer>
    </section>
  );
}

const calibrationSteps = [
  ["COMIENZO", "Todos empiezan sin rango visible."],
  ["EVIDENCIA", "Completa el equivalente competitivo de FT10."],
  ["CLASIFICACIÓN", "Tu primera letra será D, C o B."],
] as const;

const opponents = [
  {
    sign: "↗",
    name: "RIVAL SUPERIOR",
    title: "Una sorpresa vale mucho.",
    text: "Vencer a un jugador claramente más fuerte puede darte una gran subida. Perder contra él cuesta mucho menos.",
  },
  {
    sign: "≈",
    name: "NIVEL PARECIDO",
    title: "El duelo más equilibrado.",
    text: "Con un ELO cercano, los puntos cambian de manos en una cantidad normal.",
  },
  {
    sign: "↘",
    name: "RIVAL INFERIOR",
    title: "Ganar demuestra menos.",
    text: "Un favorito claro gana pocos puntos, pero perder contra el jugador más débil es una sorpresa que vale mucho.",
  },
];

const modes = [
  {
    name: "RANKED",
    title: "Hay algo en juego.",
    points: [
      "Modifica tu ELO.",
      "Cuenta para tu posición.",
      "Muestra los rangos durante la desafío.",
      "Registra el resultado competitivo.",
      "Muestra la variación de ELO al terminar.",
    ],
  },
  {
    name: "UNRANKED",
    title: "Juega sin presión.",
    points: [
      "0 ELO ganado.",
      "0 ELO perdido.",
      "No modifica tu posición.",
      "No muestra las letras durante la desafío.",
      "Puede conservar replay como Unranked.",
    ],
  },
];

interface ChapterProps {
  number: string;
  title: string;
  lead?: string;
  children: ReactNode;
}

function Chapter({ number, title, lead, children }: ChapterProps) {
  return (
    <section className="guide-chapter" aria-label={title}>
      <header>
        <p className="kicker">{number}</p>
        <h2>{title}</h2>
        {lead && <p className="soft">{lead}</p>}
      </header>
      {children}
    </section>
  );
}

function Score({ result }: { result: string }) {
  return (
    <p className="card guide-score">
      <span className="kicker">FT5</span>
      <strong>{result}</strong>
      <span>VICTORIA</span>
    </p>
  );
}
