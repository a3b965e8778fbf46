// These run inside the browser, so each stands alone.

export type Stopwatch = { started?: number; elapsed?: number };

/** Times from the moment `start` is drawn, or from the next click, to the first frame with a loaded `photo`. */
export function watchForPhoto({ start, photo }: { start?: string; photo: string }) {
  const stopwatch: Stopwatch = {};
  Object.assign(window, { stopwatch });
  if (start) {
    new MutationObserver((_, observer) => {
      if (!document.querySelector(start)) return;
      stopwatch.started = performance.now();
      observer.disconnect();
    }).observe(document, { childList: true, subtree: true });
  } else {
    addEventListener('click', (event) => Object.assign(stopwatch, { started: event.timeStamp }), true);
  }

  requestAnimationFrame(function look() {
    const image = document.querySelector<HTMLImageElement>(photo);
    if (stopwatch.started === undefined || !image?.complete || !image.naturalWidth)
      requestAnimationFrame(look);
    else stopwatch.elapsed = performance.now() - stopwatch.started;
  });
}

/** Scrolls from the top past this many cards, as fast as a hard fling, and gives the length of each frame. */
export async function scrollPast(cards: number): Promise<number[]> {
  const PIXELS_A_FRAME = 100;
  const nextFrame = () => new Promise<number>(requestAnimationFrame);
  const card = document.querySelector('[role="article"]') as HTMLElement;
  let list = card;
  while (!/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement as HTMLElement;
  const distance = cards * ((card.parentElement as HTMLElement).offsetHeight || card.offsetHeight);

  list.scrollTop = 0;
  await new Promise((resolve) => setTimeout(resolve, 500));
  const frames: number[] = [];
  let last = await nextFrame();
  while (list.scrollTop < distance) {
    if (frames.length > (5 * distance) / PIXELS_A_FRAME) throw new Error('The list stopped growing');
    list.scrollTop += PIXELS_A_FRAME;
    const now = await nextFrame();
    frames.push(now - last);
    last = now;
  }
  return frames;
}

/** The reference: the same cars and photos with no app around them. A tap shows the car's photo alone. */
export async function drawBareList({
  url,
  request,
  photoQuery,
}: {
  url: string;
  request: RequestInit;
  photoQuery: string;
}) {
  document.body.innerHTML = '<main style="height:100vh;overflow-y:auto"></main>';
  const { results } = await (await fetch(url, request)).json();
  const list = document.querySelector('main') as HTMLElement;
  list.innerHTML = results[0].hits
    .map(
      (car: Record<string, string>) => `<div style="height:370px"><div role="article">
        <img loading="lazy" width="360" height="215" src="/${car.photo}${photoQuery}">
        <p>${car.displayMake} ${car.displayModel} · ${car.year} · ${car.salePrice}</p></div></div>`,
    )
    .join('');
  list.onclick = () => document.body.replaceChildren(list.querySelector('img') as HTMLElement);
}
