import { useCallback, useEffect, useSyncExternalStore } from "react";
import {
  applyDocumentLanguage,
  getInterfaceLanguage,
  type LanguageCode,
  setInterfaceLanguage,
  subscribe,
  supportedLanguages,
  type Translate,
  translate,
} from "./store.ts";

/** The language as a component sees it; `t` changes its identity only with the language. */
export function useLanguage() {
  const language = useSyncExternalStore(subscribe, getInterfaceLanguage);
  const t: Translate = useCallback((key, fallback) => translate(language, key, fallback), [language]);
  useEffect(applyDocumentLanguage, []);
  return { language, setLanguage, t, languages: supportedLanguages };
}

function setLanguage(code: LanguageCode): void {
  setInterfaceLanguage(code);
}
