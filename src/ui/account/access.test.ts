import { expect, test } from "vitest";
import { loginProblem, registrationProblem } from "./access.ts";

const FORM = {
  nickname: "ana",
  email: "a@b",
  password: "12345678",
  confirmPassword: "12345678",
  terms: true,
};

test("the first problem of a registration is the one that is named", () => {
  const long = "x".repeat(128);
  const cases: [Partial<typeof FORM>, string | undefined][] = [
    [{}, undefined],
    [{ password: long, confirmPassword: long }, undefined],
    [{ nickname: "  " }, "Completa todos los datos obligatorios para continuar."],
    [{ password: "1234567" }, "Las contraseñas no coinciden."],
    [
      { password: "1234567", confirmPassword: "1234567", terms: false },
      "La contraseña debe tener entre 8 y 128 caracteres.",
    ],
    [
      { password: `${long}x`, confirmPassword: `${long}x` },
      "La contraseña debe tener entre 8 y 128 caracteres.",
    ],
    [{ terms: false }, "Debes aceptar los Términos de Servicio y la Política de Privacidad."],
  ];
  for (const [changes, problem] of cases) {
    expect(registrationProblem({ ...FORM, ...changes }), JSON.stringify(changes)).toBe(problem);
  }
});

test("a password of blanks is the service's to judge, a name of blanks is not", () => {
  expect(loginProblem({ identity: "ana", password: "  ", remember: true })).toBeUndefined();
  expect(loginProblem({ identity: "  ", password: "secreto", remember: true })).toBeDefined();
});
