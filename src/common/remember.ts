/** Keeps a function's answer for as long as its argument lives; for what is read often and rarely changes. */
export function remember<Argument extends WeakKey, Answer>(
  compute: (argument: Argument) => Answer,
): (argument: Argument) => Answer {
  const answers = new WeakMap<Argument, { answer: Answer }>();
  return argument => {
    const known = answers.get(argument) ?? { answer: compute(argument) };
    answers.set(argument, known);
    return known.answer;
  };
}
