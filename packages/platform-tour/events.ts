/** Events that the platform tour emits to the app, on the channel "general". */
export const PlatformTourEventType = {
  OPEN_PDF: 'PTOpenPdf',
  OPEN_ZOOM: 'PTOpenZoom',
  SIGN_UP: 'PTSignUp',
  LANGUAGE_MODAL_CLOSED: 'PTLanguageModalClosed',
} as const;
