/** What the access screen asks for and checks before anything is sent. */

export interface LoginFields {
  identity: string;
  password: string;
  remember: boolean;
}

export interface RegistrationFields {
  nickname: string;
  email: string;
  password: string;
  confirmPassword: string;
  terms: boolean;
}

const notEmpty = (password: string) => password.length > 0;

export const passwordRules: readonly { text: string; met: (password: string) => boolean }[] = [
  { text: "● Mínimo 8 caracteres", met: password => password.length >= 8 },
  { text: "● Máximo 128 caracteres", met: password => password.length <= 128 },
  { text: "● Sin mayúsculas/minúsculas obligatorias", met: notEmpty },
  { text: "● Sin número obligatorio", met: notEmpty },
  { text: "● Sin símbolo obligatorio", met: notEmpty },
];

/** The first thing that keeps a form from being sent, in words for the user. */
export function loginProblem({ identity, password }: LoginFields): string | undefined {
  if (identity.trim() && password) return undefined;
  return "Escribe tu correo o nickname y tu contraseña para continuar.";
}

export function registrationProblem(form: RegistrationFields): string | undefined {
  const { nickname, email, password, confirmPassword, terms } = form;
  if (!nickname.trim() || !email.trim() || !password || !confirmPassword) {
    return "Completa todos los datos obligatorios para continuar.";
  }
  if (password !== confirmPassword) return "Las contraseñas no coinciden.";
  if (!passwordRules.every(({ met }) => met(password))) {
    return "La contraseña debe tener entre 8 y 128 caracteres.";
  }
  return terms ? undefined : "Debes aceptar los Términos de Servicio y la Política de Privacidad.";
}

export function recoveryProblem(identity: string): string | undefined {
  return identity.trim() ? undefined : "Escribe el correo o nickname asociado a tu cuenta Nebrix.";
}

const MISSING = "El servicio de cuenta Nebrix no está disponible en esta instalación.";

export const accessTexts = {
  login: {
    missing: MISSING,
    refused: "No fue posible iniciar sesión. Revisa tus datos e inténtalo nuevamente.",
  },
  register: {
    missing: MISSING,
    refused: "No fue posible crear la cuenta. Revisa los datos e inténtalo nuevamente.",
  },
  recover: {
    missing: MISSING,
    refused: "No fue posible solicitar la recuperación en este momento.",
    done: "Si existe una cuenta asociada, recibirás las instrucciones de recuperación por correo.",
  },
};
