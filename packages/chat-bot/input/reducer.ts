export type ChatInputState = {
  isPopupVisible: boolean;
  message: string;
  /** Whether hints are fetched automatically. */
  hintEnabled: boolean;
  /** Whether the hints have already opened automatically. */
  showedHintAuto: boolean;
  isRecording: boolean;
};

export const initialChatInput: ChatInputState = {
  isPopupVisible: false,
  message: '',
  hintEnabled: false,
  showedHintAuto: false,
  isRecording: false,
};

export const ChatInputReducerActionType = {
  SET_POPUP_VISIBILITY: 'SET_POPUP_VISIBILITY',
  SET_MESSAGE: 'SET_MESSAGE',
  CLEAR_MESSAGE: 'CLEAR_MESSAGE',
  SET_HINT_ENABLED: 'SET_HINT_ENABLED',
  SET_HINT_SHOWED_AUTO: 'SET_HINT_SHOWED_AUTO',
  SET_RECORDING: 'SET_RECORDING',
} as const;

const Type = ChatInputReducerActionType;

export type ChatInputAction =
  | { type: typeof Type.SET_MESSAGE; payload: string }
  | { type: typeof Type.CLEAR_MESSAGE; payload?: undefined }
  | {
      type:
        | typeof Type.SET_POPUP_VISIBILITY
        | typeof Type.SET_HINT_ENABLED
        | typeof Type.SET_HINT_SHOWED_AUTO
        | typeof Type.SET_RECORDING;
      payload: boolean;
    };

export const chatInputReducer = (
  state: ChatInputState,
  action: ChatInputAction,
): ChatInputState => {
  switch (action.type) {
    case Type.SET_POPUP_VISIBILITY:
      return { ...state, isPopupVisible: action.payload };
    case Type.SET_MESSAGE:
      return { ...state, message: action.payload };
    case Type.CLEAR_MESSAGE:
      return { ...state, message: '', hintEnabled: false, isPopupVisible: false };
    case Type.SET_HINT_ENABLED:
      return { ...state, hintEnabled: action.payload };
    case Type.SET_HINT_SHOWED_AUTO:
      return { ...state, isPopupVisible: true, showedHintAuto: true };
    case Type.SET_RECORDING:
      return { ...state, isRecording: action.payload };
    default:
      throw new Error(`${(action as { type: string }).type} not expected`);
  }
};

type Dispatch = (action: ChatInputAction) => void;

export const setPopupVisibility = (dispatch: Dispatch, payload: boolean) =>
  dispatch({ type: Type.SET_POPUP_VISIBILITY, payload });
export const setMessage = (dispatch: Dispatch, payload: string) =>
  dispatch({ type: Type.SET_MESSAGE, payload });
export const clearMessage = (dispatch: Dispatch) => dispatch({ type: Type.CLEAR_MESSAGE });
export const setHintEnabled = (dispatch: Dispatch, payload: boolean) =>
  dispatch({ type: Type.SET_HINT_ENABLED, payload });
export const setHintShowedAuto = (dispatch: Dispatch, payload: boolean) =>
  dispatch({ type: Type.SET_HINT_SHOWED_AUTO, payload });
export const setRecording = (dispatch: Dispatch, payload: boolean) =>
  dispatch({ type: Type.SET_RECORDING, payload });
