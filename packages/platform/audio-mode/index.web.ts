/** No-op: browsers decide how pages share the loudspeaker. */
export const setAudioMode = async () => {};
