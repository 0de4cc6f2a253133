import type { Phrases } from "../../phrasebook.ts";

export const ranking: Phrases = {
  "Tu progreso.": "Your progress.",
  "Tu nivel. Tu lugar.": "Your level. Your place.",
  "El sistema competitivo de Nebrix quiere que cada ascenso valga algo sin convertir el ranking en una barrera interminable. Ganar desafíos y vencer a jugadores fuertes construye tu posición.":
    "In Nebrix every promotion should be worth something, without making the ranking an endless climb. Winning matches and beating strong players builds your position.",
  "ELO visible": "Visible ELO",
  "Ranked opcional": "Ranked is optional",
  "Ranking por juego": "Ranking by game",
  "UNA SOLA CORONA POR JUEGO": "ONE CROWN FOR EACH GAME",
  "01 · CALIBRACIÓN": "01 · CALIBRATION",
  "Todo comienza con ?": "It all starts with ?",
  "Antes de darte una letra pública, Nebrix necesita observar suficiente juego competitivo.":
    "Before Nebrix shows your rank, it has to see enough competitive play.",
  "CALIBRACIÓN ACTIVA": "CALIBRATION IN PROGRESS",
  "ELO provisional interno: 1000": "Internal provisional ELO: 1000",
  "Mientras aparece ?, este valor existe solo para el cálculo interno y tu primera letra todavía no está decidida.":
    "While you see ?, this value is only used in the calculation, and your first rank is not decided yet.",
  EJEMPLO: "EXAMPLE",
  "Si juegas un FT2 y después un FT5 reúnes 7 puntos de evidencia, así que todavía muestras ?. Con 3 más alcanzas el equivalente de un FT10. También puedes jugar directamente un FT10 o más largo.":
    "An FT2 and then an FT5 give you 7 points of evidence, so you still show ?. With 3 more you reach the equivalent of an FT10. You can also play an FT10 or longer right away.",
  "02 · RANGOS": "02 · RANKS",
  "La clasificación pertenece a cada juego.": "Each game has its own ranking.",
  "Tu nivel en una sala no se traslada a otra: cada título construye su propia historia competitiva.":
    "Your level in one room does not carry over to another: every title writes its own competitive history.",
  "Importa a quién derrotaste.": "It matters who you beat.",
  "La diferencia entre los dos jugadores decide cuánto vale una victoria o una derrota.":
    "The gap between the two players decides what a win or a loss is worth.",
  "LÍMITE POR DESAFÍO": "LIMIT PER MATCH",
  "Una vez clasificado, ningún desafío mueve tu ELO más de 32 puntos. Una sola sorpresa nunca borra cientos de puntos de progreso.":
    "Once you are ranked, no match moves your ELO by more than 32 points. A single upset never wipes out hundreds of points of progress.",
  "04 · FORMATO": "04 · FORMAT",
  "Una desafío larga aporta más evidencia.": "A long match gives more evidence.",
  "El formato que se acuerda antes de empezar forma parte del reto competitivo. Un First To más largo da más confianza en el resultado, cada vez con menos diferencia.":
    "The format that both agree on is part of the contest. A longer First To makes the result more certain, though each step adds less.",
  "FORMATOS CORTOS": "SHORT FORMATS",
  "Más rápidos y con mayor varianza.": "Quicker, with more luck involved.",
  "FORMATOS LARGOS": "LONG FORMATS",
  "Más evidencia sobre quién fue mejor.": "More evidence of who was better.",
  "05 · RESULTADO": "05 · RESULT",
  "Ganaste la desafío. Eso es lo que cuenta.": "You won the match. That is what counts.",
  "El marcador interno se guarda para estadísticas y replays, pero nadie tiene que humillar a un rival para proteger su ELO.":
    "The score is kept for statistics and replays, but nobody has to crush a rival to protect their ELO.",
  "Con los mismos jugadores, el mismo ELO previo y el mismo formato, los dos resultados responden a la misma pregunta: quién ganó el FT.":
    "With the same players, the same ELO before and the same format, both results answer the same question: who won the FT.",
  "06 · MODOS": "06 · MODES",
  "Compite cuando quieras competir.": "Compete when you want to compete.",
  "07 · LA CIMA": "07 · THE TOP",
  "SSS no es otro escalón de puntos.": "SSS is not just another step in points.",
  "Primero hay que alcanzar SS y después ser el jugador con el ELO más alto del juego.":
    "First reach SS, then be the player with the highest ELO in the game.",
  REQUISITO: "REQUIREMENT",
  POSICIÓN: "POSITION",
  "DEL JUEGO": "IN THE GAME",
  "LA CORONA CAMBIA DE DUEÑO": "THE CROWN CHANGES HANDS",
  "INTEGRIDAD COMPETITIVA": "COMPETITIVE INTEGRITY",
  "Cada resultado competitivo debe ser único.": "Every competitive result must be unique.",
  "El ranking está protegido contra resultados duplicados y patrones anormales. Jugar a menudo con la misma persona no es un problema: lo importante es detectar conductas pensadas para manipular el ELO.":
    "The ranking is protected against duplicate results and unusual patterns. Playing the same person often is no problem: what matters is to find behaviour meant to manipulate ELO.",
  "Juega. Demuestra tu nivel. Deja que el ranking hable.": "Play. Show your level. Let the ranking speak.",
  COMIENZO: "START",
  "Todos empiezan sin rango visible.": "Everyone starts without a visible rank.",
  EVIDENCIA: "EVIDENCE",
  "Completa el equivalente competitivo de FT10.": "Play the equivalent of an FT10.",
  CLASIFICACIÓN: "RANK",
  "Tu primera letra será D, C o B.": "Your first rank will be D, C or B.",
  "RIVAL SUPERIOR": "STRONGER RIVAL",
  "Una sorpresa vale mucho.": "An upset is worth a lot.",
  "Vencer a un jugador claramente más fuerte puede darte una gran subida. Perder contra él cuesta mucho menos.":
    "Beating a clearly stronger player can lift you a lot. Losing to them costs much less.",
  "NIVEL PARECIDO": "EVEN LEVEL",
  "El duelo más equilibrado.": "The most balanced duel.",
  "Con un ELO cercano, los puntos cambian de manos en una cantidad normal.":
    "When ELO is close, a normal number of points changes hands.",
  "RIVAL INFERIOR": "WEAKER RIVAL",
  "Ganar demuestra menos.": "Winning proves less.",
  "Un favorito claro gana pocos puntos, pero perder contra el jugador más débil es una sorpresa que vale mucho.":
    "A clear favourite gains few points, but losing to the weaker player costs a lot.",
  RANKED: "RANKED",
  "Hay algo en juego.": "There is something at stake.",
  "Modifica tu ELO.": "Changes your ELO.",
  "Cuenta para tu posición.": "Counts towards your position.",
  "Muestra los rangos durante la desafío.": "Shows the ranks during the match.",
  "Registra el resultado competitivo.": "Records the competitive result.",
  "Muestra la variación de ELO al terminar.": "Shows the change of ELO at the end.",
  UNRANKED: "UNRANKED",
  "Juega sin presión.": "Play without pressure.",
  "0 ELO ganado.": "0 ELO gained.",
  "0 ELO perdido.": "0 ELO lost.",
  "No modifica tu posición.": "Does not change your position.",
  "No muestra las letras durante la desafío.": "Hides the ranks during the match.",
  "Puede conservar replay como Unranked.": "Can keep a replay as Unranked.",
  VICTORIA: "VICTORY",
  CALIBRACIÓN: "CALIBRATION",
  "Nebrix todavía está formando tu primera clasificación.": "Nebrix is still working out your first rank.",
  "POR DEBAJO DE D": "BELOW D",
  "Un rango al que se puede descender después de estar clasificado.":
    "A rank you can fall to once you have been ranked.",
  "El punto más bajo posible al revelar una primera clasificación.": "The lowest possible first rank.",
  "Una zona amplia para jugadores en desarrollo y competencia constante.":
    "A broad range for improving players and steady competition.",
  "La clasificación inicial más alta posible tras la calibración.":
    "The highest possible first rank after calibration.",
  "Nivel avanzado. A partir de aquí cada ascenso debe demostrarse jugando.":
    "Advanced level. From here on every promotion has to be earned in play.",
  "Prestigio competitivo reservado para jugadores realmente fuertes.":
    "Competitive prestige for truly strong players.",
  "La élite de cada juego. Alcanzarlo exige resultados sostenidos.":
    "The elite of each game. Getting here takes consistent results.",
  "La corona competitiva del jugador número uno actual.": "The crown of the current number one.",
};
