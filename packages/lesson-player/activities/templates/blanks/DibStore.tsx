import { isAnswerCorrect } from '@talkvane/utils';
import {
  createContext,
  useContext,
  useState,
  useSyncExternalStore,
  type PropsWithChildren,
} from 'react';
import { ActionType, initialState, reducer, type DibAction, type DibState } from './store';

const createStore = () => {
  let state = initialState;
  const listeners = new Set<() => void>();
  const dispatch = (action: DibAction) => {
    state = reducer(state, action);
    listeners.forEach((listener) => listener());
  };
  return {
    getState: () => state,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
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

const DibContext = createContext<ReturnType<typeof createStore> | undefined>(undefined);

/** Holds the blanks of one text. */
export const DibStoreProvider = ({ children }: PropsWithChildren) => {
  const [store] = useState(createStore);
  return <DibContext.Provider value={store}>{children}</DibContext.Provider>;
};

/**
 * The blanks, or what `select` takes of them: a component is drawn again only when that changes, so
 * a long text answers as fast as a short one. Let it be a plain value or a part of the state.
 */
export const useDibContext = <T,>(select: (state: DibState) => T) => {
  const context = useContext(DibContext);
  if (!context) throw new Error('Blanks need a DibStoreProvider');
  const { getState, subscribe, actions } = context;
  const store = useSyncExternalStore(
    subscribe,
    () => select(getState()),
    () => select(getState()),
  );
  return { store, actions, getState };
};
