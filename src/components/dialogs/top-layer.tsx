import { type ReactNode, useEffect, useState } from 'react';

const hosts = new Set<(content: ReactNode) => void>();

function show(content: ReactNode) {
  for (const host of hosts) host(content);
}

/** Draws its content over the navigators. Unlike an `Overlay`, it leaves what it does not cover to the finger. */
export function TopLayer({ children }: { children: ReactNode }) {
  useEffect(() => show(children), [children]);
  useEffect(() => () => show(null), []);
  return null;
}

export function TopLayerHost() {
  const [content, setContent] = useState<ReactNode>(null);
  useEffect(() => {
    hosts.add(setContent);
    return () => void hosts.delete(setContent);
  }, []);
  return content;
}
