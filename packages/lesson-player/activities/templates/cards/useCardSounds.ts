import { useEffect, useRef, useState } from 'react';
import { useLatest } from '@talkvane/utils';
import type { SoundControls } from '../../../sound';
import { onNextUserGesture } from './user-gesture';

const BEFORE_WORD_MS = 1000;
const AFTER_WORD_MS = 500;
const AFTER_DEFINITION_MS = 100;

/**
 * When a card reaches the middle, plays its word and then its definition. After that, the student has to press
 * a button to hear them again.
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
  const [isAutoplayBlocked, setAutoplayBlocked] = useState(false);
  const latest = useLatest({ word, definition, isDone });
  const doneTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(doneTimer.current), []);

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

    const playDefinition = async () => {
      // Stops the word's sound, which may still be playing if it started late.
      latest.current.word.stop();
      const plays = await latest.current.definition.play();
      if (!isCurrent || !plays || !definitionMs) return;
      // Not canceled when the student leaves the card. A definition counts as heard once its sound has started.
      doneTimer.current = setTimeout(() => setDone(true), definitionMs + AFTER_DEFINITION_MS);
    };
    const playWord = async () => {
      const plays = await latest.current.word.play();
      if (!isCurrent) return;
      setAutoplayBlocked(!plays);
      if (!plays) stopListening = onNextUserGesture(playWord);
      else if (!hasDefinition) setDone(true);
      else if (isDefinitionLoaded && wordMs && definitionMs)
        timer = setTimeout(playDefinition, wordMs + AFTER_WORD_MS);
    };
    timer = setTimeout(playWord, BEFORE_WORD_MS);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
      stopListening();
    };
  }, [active, isWordLoaded, isDefinitionLoaded, wordMs, definitionMs, hasDefinition, latest]);

  return { isDone, isAutoplayBlocked: isAutoplayBlocked && active && !word.status.isPlaying };
};
