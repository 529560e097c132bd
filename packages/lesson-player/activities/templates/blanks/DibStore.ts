import { isAnswerCorrect } from '@talkvane/utils';
import constate from 'constate';
import { atom, createStore } from 'jotai';
import { useState, useSyncExternalStore } from 'react';
import { ActionType, initialState, reducer, type DibAction, type DibState } from './store';

const blanks = atom(initialState);

const createDibStore = () => {
  const store = createStore();
  const dispatch = (action: DibAction) => store.set(blanks, (state) => reducer(state, action));
  return {
    getState: () => store.get(blanks),
    subscribe: (listener: () => void) => store.sub(blanks, listener),
    actions: {
      setAnswer: (key: number, answer?: string, correctAnswer?: string) =>
        dispatch({
          type: ActionType.SetAnswer,
          key,
          value: { answer, correct: isAnswerCorrect(answer, correctAnswer) },
        }),
      reset: () => dispatch({ type: ActionType.Reset }),
      setPossibleAnswers: (payload: string[]) =>
        dispatch({ type: ActionType.SetPossibleAnswers, payload }),
      setErrorsVisible: (payload: boolean) =>
        dispatch({ type: ActionType.SetErrorsVisible, payload }),
      resetIncorrectAnswers: () => dispatch({ type: ActionType.ResetIncorrectAnswers }),
      resetAnswers: () => dispatch({ type: ActionType.ResetAnswers }),
      markAsComplete: () => dispatch({ type: ActionType.Complete }),
      fillAnswers: (payload: number) => dispatch({ type: ActionType.FillAnswers, payload }),
    },
  };
};

/** Holds the student's answers to the blanks of one text. */
export const [DibStoreProvider, useDibStore] = constate(() => useState(createDibStore)[0]);

/**
 * Reads a part of the blanks' state, and re-renders the component only when this part changes. `select` must
 * return a primitive or an existing object, because a new object each time would re-render endlessly.
 */
export const useDibContext = <T>(select: (state: DibState) => T) => {
  const { getState, subscribe, actions } = useDibStore();
  const store = useSyncExternalStore(subscribe, () => select(getState()));
  return { store, actions, getState };
};
