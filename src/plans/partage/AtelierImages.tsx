import { memo, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import { tailleExport, versPng } from '@/ui/versPng';
import type { Controleur, PropsPlan } from '../usePlan';
import type { ClePlanche, ImagePlan } from './images';
import { plancheCarte } from './planches/carte';
import { plancheEquipes } from './planches/equipes';
import { plancheOrdres } from './planches/ordres';
import type { PlanchePlan } from './planches/planche';

/** The capture waits for the map's background, though not for ever. */
const ATTENTE = { fondCharge: 150, avecCarte: 1500, sansCarte: 200 };
/** The box in which a board is mounted: only its export is large. */
const COULISSE = { w: 300, h: 900 };

/** One making of the pictures, of the plan as it is at this moment. */
function creerProduction(ctl: Controleur) {
  const surfaces = new Map<ClePlanche, Svg | null>();
  let capturerDans = (_ms: number) => {};
  let rendre = (_images: ImagePlan[]) => {};
  const carte = plancheCarte(ctl, () => capturerDans(ATTENTE.fondCharge));
  const planches = [carte, plancheEquipes(ctl), plancheOrdres(ctl)].filter((planche) => planche !== null);

  async function exporter({ cle, nom, wpx, hpx }: PlanchePlan): Promise<ImagePlan[]> {
    const surface = surfaces.get(cle);
    const b64 = surface && (await versPng(surface, wpx, hpx));
    return b64 ? [{ cle, nom, fichier: `plan-${ctl.id}-${cle}.png`, b64, ...tailleExport(wpx, hpx) }] : [];
  }

  const dessinees = new Promise((pretes) => {
    capturerDans = (ms) => void setTimeout(pretes, ms);
  });
  const images = new Promise<ImagePlan[]>((finir) => {
    rendre = finir;
  });
  dessinees.then(async () => {
    const faites: ImagePlan[] = [];
    for (const planche of planches) faites.push(...(await exporter(planche)));
    rendre(faites);
  });

  return {
    planches,
    surfaces,
    images,
    /** Its boards are mounted. Gives what to call when they no longer are. */
    commencer() {
      capturerDans(carte ? ATTENTE.avecCarte : ATTENTE.sansCarte);
      return () => rendre([]);
    },
  };
}

type Production = ReturnType<typeof creerProduction>;

/** Draws the boards out of sight when the controller asks for pictures. Those who ask meanwhile get the same. */
export function AtelierImages({ ctl }: PropsPlan) {
  const [production, setProduction] = useState<Production | null>(null);
  const enCours = useRef<Production | null>(null);

  useEffect(() => {
    ctl.fabrique.current = async () => {
      enCours.current ??= creerProduction(ctl);
      setProduction(enCours.current);
      const images = await enCours.current.images;
      enCours.current = null;
      setProduction(null);
      return images;
    };
    return () => {
      ctl.fabrique.current = null;
    };
  }, [ctl]);
  useEffect(() => production?.commencer(), [production]);

  return production && <Coulisse production={production} />;
}

const Coulisse = memo(function Coulisse({ production: { planches, surfaces } }: { production: Production }) {
  return (
    <View aria-hidden style={styles.coulisse}>
      {planches.map(({ cle, W, H, contenu }) => {
        const echelle = Math.min(COULISSE.w / W, COULISSE.h / H);
        return (
          <Svg
            key={cle}
            ref={(surface) => void surfaces.set(cle, surface)}
            width={Math.ceil(W * echelle)}
            height={Math.ceil(H * echelle)}
            viewBox={`0 0 ${W} ${H}`}
            preserveAspectRatio="none"
            style={styles.planche}
          >
            {contenu}
          </Svg>
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({
  coulisse: { position: 'absolute', top: 0, left: -2300, width: COULISSE.w, pointerEvents: 'none' },
  planche: { position: 'absolute' },
});
