/** Pauses the video in the player page. */
export const PAUSE = `document.querySelector('video')?.pause(); true;`;

/**
 * Runs in the player page on phones, and sends the events of its video to the app. Looks for the video
 * several times before it reports an error, because slow pages add it late.
 */
export const vimeoVideoInjectedJs = `(function () {
  var FIRST_TRY_MS = 1000, RETRY_MS = 500, TIMEOUT_MS = 15000;
  function send(name, data) {
    window.ReactNativeWebView.postMessage(JSON.stringify({ name: name, data: data }));
  }
  function findVideo(waited) {
    var video = document.querySelector('video');
    if (video) return listen(video);
    if (waited >= TIMEOUT_MS) return send('error', { message: 'The page has no video' });
    setTimeout(function () { findVideo(waited + RETRY_MS); }, RETRY_MS);
  }
  function listen(video) {
    ['ended', 'error', 'pause', 'play'].forEach(function (name) {
      video.addEventListener(name, function (event) { send(name, event); });
    });
    function loaded() { send('loaded', {}); }
    if (video.readyState > 1) loaded();
    else video.addEventListener('loadeddata', loaded, { once: true });
    video.addEventListener('timeupdate', function () {
      send('timeupdate', {
        currentTime: video.currentTime,
        duration: video.duration,
        percent: String(Math.round((video.currentTime / video.duration) * 100)),
      });
    });
  }
  setTimeout(function () { findVideo(FIRST_TRY_MS); }, FIRST_TRY_MS);
})();
true;`;
