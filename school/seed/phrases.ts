type Phrase = { en: string; es: string; pt: string; tr: string };

/** What the local school can translate: whole sentences, and otherwise word for word. */
export const phrases: Phrase[] = [
  { en: 'hello', es: 'hola', pt: 'olá', tr: 'merhaba' },
  { en: 'good morning', es: 'buenos días', pt: 'bom dia', tr: 'günaydın' },
  { en: 'good night', es: 'buenas noches', pt: 'boa noite', tr: 'iyi geceler' },
  { en: 'how are you?', es: '¿cómo estás?', pt: 'como você está?', tr: 'nasılsın?' },
  { en: 'thank you', es: 'gracias', pt: 'obrigado', tr: 'teşekkür ederim' },
  { en: 'please', es: 'por favor', pt: 'por favor', tr: 'lütfen' },
  { en: 'yes', es: 'sí', pt: 'sim', tr: 'evet' },
  { en: 'no', es: 'no', pt: 'não', tr: 'hayır' },
  { en: 'house', es: 'casa', pt: 'casa', tr: 'ev' },
  { en: 'friend', es: 'amigo', pt: 'amigo', tr: 'arkadaş' },
  { en: 'teacher', es: 'maestro', pt: 'professor', tr: 'öğretmen' },
  { en: 'student', es: 'estudiante', pt: 'estudante', tr: 'öğrenci' },
  { en: 'lesson', es: 'lección', pt: 'lição', tr: 'ders' },
  { en: 'book', es: 'libro', pt: 'livro', tr: 'kitap' },
  { en: 'water', es: 'agua', pt: 'água', tr: 'su' },
  { en: 'coffee', es: 'café', pt: 'café', tr: 'kahve' },
  { en: 'bread', es: 'pan', pt: 'pão', tr: 'ekmek' },
  { en: 'work', es: 'trabajo', pt: 'trabalho', tr: 'iş' },
  { en: 'today', es: 'hoy', pt: 'hoje', tr: 'bugün' },
  { en: 'tomorrow', es: 'mañana', pt: 'amanhã', tr: 'yarın' },
  { en: 'and', es: 'y', pt: 'e', tr: 've' },
];
