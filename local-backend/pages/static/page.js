/**
 * Connects a page to the app around it, and runs its payment, turntable and form controls.
 * Messages leave through the native bridge or, in a frame, go to the parent window; in a plain
 * browser tab they go nowhere. The set-up at the end reads document.body at once, so the script
 * must run after the body exists.
 */
const PAYMENT_REPLY_KEY = 'xlvlmsDpsKbnzpXpkvpnmv';

// On a phone the app offers a bridge; in a browser it is the page's parent.
// Where a page may use Apple Pay, iOS has only the system's own.
const bridge = window.ReactNativeWebView ?? window.webkit?.messageHandlers?.ReactNativeWebView;
const isFramed = parent !== window;
const isInApp = Boolean(bridge) || isFramed;

function tellApp(text) {
  if (bridge) bridge.postMessage(text);
  else if (isFramed) parent.postMessage(text, location.origin);
}

const tellEvent = (name) => tellApp(JSON.stringify({ event_name: name }));

function connectButtons() {
  for (const button of document.querySelectorAll('[data-event]')) {
    button.addEventListener('click', (event) => {
      event.preventDefault();
      tellEvent(button.dataset.event);
    });
  }
}

function connectWallet(button) {
  button.addEventListener('click', () => button.form.reportValidity() && tellEvent('gpay_button_pressed'));
  addEventListener('message', ({ origin, data }) => {
    // Other messages reach this listener too; only a same-origin one with the agreed key may fill
    // in the form.
    if (origin !== location.origin || data?.dataKey !== PAYMENT_REPLY_KEY) return;
    button.form.elements.wallet.value = data.googlePaySignature;
    // Unlike submit(), requestSubmit validates and fires the submit event, which sendOnce relies
    // on.
    button.form.requestSubmit();
  });
}

/** A drag across the whole picture takes the car once around. */
function connectTurntable(slider) {
  const table = document.querySelector('.turntable');
  const frames = [...table.children];

  function turnTo(step) {
    // Wraps both ways: with 36 frames, step 37 becomes 1 and step -1 becomes 35.
    const shown = ((step % frames.length) + frames.length) % frames.length;
    slider.value = shown;
    for (const [place, frame] of frames.entries()) frame.classList.toggle('facing', place === shown);
  }

  let grip;
  table.addEventListener('pointerdown', ({ clientX, pointerId }) => {
    grip = { x: clientX, step: slider.valueAsNumber };
    table.setPointerCapture(pointerId);
  });
  table.addEventListener('pointermove', ({ clientX, pointerId }) => {
    if (!table.hasPointerCapture(pointerId)) return;
    // Counted from where the drag began, so rounding does not add up: 40 of 720 pixels across 36
    // frames is 2 steps.
    turnTo(grip.step + Math.round(((clientX - grip.x) / table.clientWidth) * frames.length));
  });
  slider.addEventListener('input', () => turnTo(slider.valueAsNumber));
  turnTo(slider.valueAsNumber);
}

/** A second press would send the form again. */
function sendOnce(form) {
  form.addEventListener('submit', () => {
    form.inert = true;
  });
  // Going back may restore the page from the browser's cache with its form still inert.
  addEventListener('pageshow', () => {
    form.inert = false;
  });
}

const { tell, goOnTo } = document.body.dataset;
document.documentElement.classList.toggle('is-in-app', isInApp);
if (isFramed) parent.postMessage({ url: location.href }, location.origin);
if (isInApp) connectButtons();
document.querySelectorAll('[data-wallet]').forEach(connectWallet);
document.querySelectorAll('#turn').forEach(connectTurntable);
document.querySelectorAll('form').forEach(sendOnce);
// Must come before the redirect, which leaves the page.
if (tell) tellApp(tell);
if (goOnTo) location.replace(goOnTo);
