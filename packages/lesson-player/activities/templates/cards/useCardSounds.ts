import { useEffect, useRef, useState } from 'react';
import { useLatest } from '@talkvane/utils';
import type { SoundControls } from '../../../sound';
import { onNextTouch } from './next-touch';

const BEFORE_WORD_MS = 1000;
const AFTER_WORD_MS = 500;
const AFTER_DEFINITION_MS = 100;

/**
 * Plays a card's word and then its definition once the card is in the middle. After both, nothing plays
 * automatically any more.
 */
export const useCardSounds = ({
  word,
  definition,
  hasDefinition,
  active,
}: {
  word: SoundControls;
  definition: SoundControls;
  hasDefinition: boolean;
  active: boolean;
}) => {
  const [isDone, setDone] = useState(false);
  const [isRefused, setRefused] = useState(false);
  const latest = useLatest({ word, definition, isDone });
  const ending = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(ending.current), []);

  const isWordLoaded = word.isLoaded;
  const isDefinitionLoaded = definition.isLoaded;
  const wordMs = word.duration;
  const definitionMs = definition.duration;

  useEffect(() => {
    const sounds = latest.current;
    sounds.word.stop();
    sounds.definition.stop();
    if (!active || sounds.isDone || !isWordLoaded) return;
    let isCurrent = true;
    let timer: ReturnType<typeof setTimeout>;
    let stopListening = () => {};

    const sayDefinition = async () => {
      // Stops the word, which may have only just started on a slow connection.
      latest.current.word.stop();
      const plays = await latest.current.definition.play();
      if (!isCurrent || !plays || !definitionMs) return;
      // The timer runs on if the student leaves: a card counts as done once its definition has started.
      ending.current = setTimeout(() => setDone(true), definitionMs + AFTER_DEFINITION_MS);
    };
    const sayWord = async () => {
      const plays = await latest.current.word.play();
      if (!isCurrent) return;
      setRefused(!plays);
      if (!plays) stopListening = onNextTouch(sayWord);
      else if (!hasDefinition) setDone(true);
      else if (isDefinitionLoaded && wordMs && definitionMs)
        timer = setTimeout(sayDefinition, wordMs + AFTER_WORD_MS);
    };
    timer = setTimeout(sayWord, BEFORE_WORD_MS);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
      stopListening();
    };
  }, [active, isWordLoaded, isDefinitionLoaded, wordMs, definitionMs, hasDefinition, latest]);

  return { isDone, isRefused: isRefused && active && !word.status.isPlaying };
};
