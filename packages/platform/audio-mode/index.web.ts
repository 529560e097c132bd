/** A browser decides for itself how pages share the loudspeaker. */
export const setAudioMode = async () => {};
