import { useEffect, useRef } from 'react';
import type { CadreHtmlProps } from './CadreHtml';

/** The same in a browser, where a written page has the app's own address. */
export function CadreHtml({ html, titre, onMessage }: CadreHtmlProps) {
  const cadre = useRef<HTMLIFrameElement>(null);
  const recevoir = useRef(onMessage);
  useEffect(() => {
    recevoir.current = onMessage;
  });
  useEffect(() => {
    const page = cadre.current?.contentDocument;
    if (!page?.defaultView) return;
    page.open();
    Object.assign(page.defaultView, {
      ReactNativeWebView: { postMessage: (message: string) => recevoir.current(message) },
    });
    page.write(html);
    page.close();
  }, [html]);
  return <iframe ref={cadre} title={titre} style={{ border: 0, width: '100%', height: '100%' }} />;
}
