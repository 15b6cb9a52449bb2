// The library's own export loses the fonts and the edges, and never reports an error.
import type * as Telephone from './dessin';

const SVG = 'http://www.w3.org/2000/svg';

/** A drawing that is shown as a picture may fetch nothing: what it needs goes inside it. */
async function incorporer(adresse: string): Promise<string> {
  if (adresse.startsWith('data:')) return adresse;
  const reponse = await fetch(adresse);
  if (!reponse.ok) throw new Error(`HTTP ${reponse.status}`);
  const contenu = await reponse.blob();
  return new Promise((rendre, onerror) => {
    const lecteur = Object.assign(new FileReader(), {
      onerror,
      onload: () => rendre(String(lecteur.result)),
    });
    lecteur.readAsDataURL(contenu);
  });
}

/** The rules of the page's fonts that the drawing names. One that can't be had yields to the system's. */
async function polices(dessin: string): Promise<string> {
  const regles = Array.from(document.querySelectorAll('style'))
    .flatMap(({ sheet }) => Array.from(sheet?.cssRules ?? []))
    .filter((regle) => regle instanceof CSSFontFaceRule)
    .map(async ({ style }) => {
      const famille = style.getPropertyValue('font-family').replaceAll('"', '');
      const adresse = /url\("(.+?)"\)/.exec(style.getPropertyValue('src'))?.[1];
      if (!adresse || !dessin.includes(famille)) return '';
      const fichier = await incorporer(adresse).catch(() => null);
      return fichier ? `@font-face{font-family:"${famille}";src:url(${fichier})}` : '';
    });
  return (await Promise.all(regles)).join('');
}

export const exporterDessin: typeof Telephone.exporterDessin = async (dessin, width, height) => {
  const { elementRef } = dessin as unknown as { elementRef: { current: SVGSVGElement } };
  const copie = elementRef.current.cloneNode(true) as SVGSVGElement;
  for (const [nom, valeur] of Object.entries({ width, height, preserveAspectRatio: 'none', style: '' }))
    copie.setAttribute(nom, String(valeur));
  const textContent = await polices(copie.outerHTML);
  copie.prepend(Object.assign(document.createElementNS(SVG, 'style'), { textContent }));
  await Promise.all(
    Array.from(copie.querySelectorAll('image'), async ({ href }) => {
      href.baseVal = await incorporer(href.baseVal);
    }),
  );

  const image = new Image();
  image.src = `data:image/svg+xml,${encodeURIComponent(new XMLSerializer().serializeToString(copie))}`;
  await image.decode();
  const toile = Object.assign(document.createElement('canvas'), { width, height });
  // Drawn in memory: a picture this large is slow to come back from the graphics card
  toile.getContext('2d', { willReadFrequently: true })?.drawImage(image, 0, 0, width, height);
  return toile.toDataURL().split(',')[1] ?? '';
};
