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

/** Holds the blanks of one text. */
export const [DibStoreProvider, useDibStore] = constate(() => useState(createDibStore)[0]);

/**
 * The blanks, or what `select` takes of them: a component is drawn again only when that changes, so
 * a long text answers as fast as a short one. Let it be a plain value or a part of the state.
 */
export const useDibContext = <T>(select: (state: DibState) => T) => {
  const { getState, subscribe, actions } = useDibStore();
  const store = useSyncExternalStore(subscribe, () => select(getState()));
  return { store, actions, getState };
};
