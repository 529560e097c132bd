import type { Locale } from 'date-fns';
import { enUS } from 'date-fns/locale/en-US';
import { es } from 'date-fns/locale/es';
import { ptBR } from 'date-fns/locale/pt-BR';
import { th } from 'date-fns/locale/th';
import { tr } from 'date-fns/locale/tr';

const locales: Record<string, Locale> = { pt: ptBR, es, tr, th };

export const getDateFnsLocale = (language = 'en') =>
  Object.hasOwn(locales, language) ? locales[language] : enUS;
