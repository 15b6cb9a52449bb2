import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type Svg from 'react-native-svg';
import { useT } from '@/i18n/intl';
import { partagerFichier } from '@/platform/fichier';
import { Button, toast } from '@/ui';
import { versPng } from '@/ui/versPng';
import { Affiche, type SujetAffiche, tailleAffiche } from './Affiche';
import type { Dessin } from './Calques';

const PATIENCE = 1500;
const COCHE = 3000;

type Props = Omit<SujetAffiche, 'dessin'> & { dessin: Dessin | null };

/** Draws the poster out of sight, and hands it over as a picture. */
export function PartageImage({ dessin, ...reste }: Props) {
  const { t } = useT();
  // The map as it was at the press
  const [sujet, setSujet] = useState<SujetAffiche | null>(null);
  const [fait, setFait] = useState(false);
  const affiche = useRef<Svg>(null);
  const pris = useRef<SujetAffiche | null>(null);

  // When the poster's map has loaded or when it is late, whichever comes first
  const capturer = useCallback(async () => {
    if (!sujet || !affiche.current || pris.current === sujet) return;
    pris.current = sujet;
    const { w, h } = tailleAffiche(sujet);
    try {
      const contenu = await versPng(affiche.current, w, h);
      if (!contenu) throw new Error('The poster was not drawn');
      const fichier = { nom: `serveur-${sujet.serveur}.png`, type: 'image/png', contenu, base64: true };
      await partagerFichier(fichier, t('serveurs.n', { n: sujet.serveur }));
      setFait(true);
    } catch {
      toast(t('plans.erreur'), 'erreur');
    }
    setSujet(null);
  }, [sujet, t]);

  useEffect(() => {
    if (!sujet && !fait) return;
    const attente = sujet ? setTimeout(capturer, PATIENCE) : setTimeout(() => setFait(false), COCHE);
    return () => clearTimeout(attente);
  }, [sujet, fait, capturer]);

  return (
    <View>
      <Button
        taille="s"
        variante="contour"
        label={`${fait ? '✓' : '📤'} ${t('serveurs.imageCarte')}`}
        accessibilityLabel={t('serveurs.imageCarte')}
        disabled={!dessin}
        style={styles.bouton}
        occupe={sujet !== null}
        onPress={() => dessin && setSujet({ ...reste, dessin })}
      />
      {sujet && (
        <View aria-hidden style={styles.coulisse}>
          <Affiche ref={affiche} sujet={sujet} onCarte={capturer} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Beside the fronts' box also on a narrow phone
  bouton: { paddingHorizontal: 9 },
  coulisse: { position: 'absolute', top: 0, left: -4000, pointerEvents: 'none' },
});
