/*
 * Lets an editor change one team of a plan: its name, players, leader, colour and, where the
 * alliance has a bot, its chat role. The team itself is not held here: it comes in as `q`, each
 * change goes out through `ctl` under the team's id, and the new values are seen once the parent
 * passes a new `q`. The one local state is the question asked before a team with members is
 * deleted. Each player is a chip of its own, which knows whether this team or another one has the
 * player, so that a tap can be judged before it is made.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { couper } from '@/core/texte';
import { type AllianceServeur, couleurClaire, PALETTE } from '@/servers/alliances';
import { Button, Press, Txt } from '@/ui';
import { Point } from '@/ui/Point';
import { Rang } from '@/ui/Rang';
import { Pastille } from '@/ui/saisie/Pastille';
import { alpha, F, R, useTheme } from '@/ui/theme';
import { BLANC, ENCRE } from '../carte/symboles';
import { type EquipePlan, LIMITES } from '../modele';
import type { Controleur, PropsPlan } from '../usePlan';
import { PucePlan } from '../widgets/PucePlan';
import { Saisie } from '../widgets/Saisie';

export function EquipeEdition({ ctl, q, al }: PropsPlan & { q: EquipePlan; al: AllianceServeur }) {
  const { t } = ctl;
  const theme = useTheme();
  // `nettoyerEquipes` leaves `membres` out when nobody is in the team, so a missing list has to
  // count as an empty one. The free text in `joueurs` is shown below only in that case.
  const { membres = [] } = q;
  // Undo brings back orders alone
  const [sur, setSur] = useState(false);
  // Whoever has left the alliance's list is in the team until it lets them go
  const joueurs = [...new Set([...ctl.joueursDe(al), ...membres])];
  // A team without its own colour borrows the alliance's. The palette marks the swatch whose text
  // equals this value, so a borrowed colour can appear chosen although `q.c` is unset.
  const couleur = q.c ?? al.color;
  // Sends only the fields that change. Leader and role are taken away by naming them with
  // `undefined`, so the key has to be present in `champs`.
  const regler = (champs: Partial<EquipePlan>) => ctl.majEquipe(q.id, champs);
  // The name is cut to 30 units here as well as by the field's own `maxLength`, so the stored
  // limit doesn't rest on the input alone. The leader is picked among `membres` only, because
  // `nettoyerEquipes` drops a `chef` who isn't one of them; tapping the present leader leaves the
  // team without one.
  return (
    <View style={[styles.boite, { borderColor: theme.trait }]}>
      <View style={styles.ligne}>
        <Saisie
          pilule
          value={q.nom}
          maxLength={LIMITES.nomEquipe}
          placeholder={t('plans.equipes.nom')}
          accessibilityLabel={t('plans.equipes.nom')}
          onChangeText={(saisi) => regler({ nom: couper(saisi, LIMITES.nomEquipe) })}
          style={styles.nom}
        />
        <Press
          prudent
          accessibilityLabel={t('plans.supprimerElement')}
          onPress={() => (membres.length > 0 ? setSur(true) : ctl.supprimerEquipe(q.id))}
          style={[styles.supprimer, { backgroundColor: theme.voile }]}
        >
          <Txt>🗑️</Txt>
        </Press>
      </View>
      {sur && (
        <Rang>
          <Button
            prudent
            taille="s"
            variante="danger"
            label={t('plans.supprimerElement')}
            onPress={() => ctl.supprimerEquipe(q.id)}
          />
          <Button taille="s" variante="texte" label={t('plans.annuler')} onPress={() => setSur(false)} />
        </Rang>
      )}

      <Txt v="caption" c={ctl.equipeNeuve === q.id ? 'gold' : 'faint'}>
        {t(joueurs.length > 0 ? 'plans.equipes.choisis' : 'plans.equipes.listeVide')}
      </Txt>
      {joueurs.length > 0 && (
        <Rang>
          {joueurs.map((nom) => {
            // Teams are told apart by identity, so `q` must be the very object that stands in
            // `ctl.p.equipes`: a copy would find itself here and show its own members as taken
            // from elsewhere.
            const autre = ctl.p.equipes.find((equipe) => equipe !== q && equipe.membres?.includes(nom));
            // `basculerMembre` is handed over as it is, and the chip gives it the team and the
            // name. An arrow function written here would be new at each drawing and would undo the
            // `memo` of `Membre`.
            return (
              <Membre
                key={nom}
                equipe={q.id}
                nom={nom}
                fond={membres.includes(nom) ? couleur : undefined}
                ailleurs={autre?.nom}
                point={autre && (autre.c ?? al.color)}
                basculerMembre={ctl.basculerMembre}
              />
            );
          })}
        </Rang>
      )}
      {membres.length === 0 && !!q.joueurs.trim() && <Txt v="caption">{q.joueurs}</Txt>}

      {membres.length > 0 && (
        <Rang>
          <Txt v="caption">{`👑 ${t('plans.equipes.chef')}`}</Txt>
          {membres.map((nom) => (
            <PucePlan
              key={nom}
              ton="or"
              label={nom === q.chef ? `👑 ${nom}` : nom}
              actif={nom === q.chef}
              onPress={() => regler({ chef: nom === q.chef ? undefined : nom })}
            />
          ))}
        </Rang>
      )}

      <Rang gap={8} accessibilityRole="radiogroup" accessibilityLabel={t('plans.equipes.couleur')}>
        {PALETTE.map((c) => (
          <Pastille key={c} couleur={c} taille={26} actif={c === couleur} onPress={() => regler({ c })} />
        ))}
      </Rang>

      {al.bot && (
        <Rang>
          <Txt v="caption">{`🤖 ${t('plans.bot.role')}`}</Txt>
          <PucePlan
            label={t('plans.bot.sansRole')}
            actif={!q.role}
            onPress={() => regler({ role: undefined })}
          />
          {ctl.roles[al.id]?.map(({ id, nom }) => (
            <PucePlan key={id} label={`@${nom}`} actif={id === q.role} onPress={() => regler({ role: id })} />
          ))}
        </Rang>
      )}
    </View>
  );
}

type PropsMembre = Pick<Controleur, 'basculerMembre'> & {
  /**
   * The team's id, not its object: `memo` compares props one by one, and a team object replaced
   * after an edit would redraw each of its chips.
   */
  equipe: string;
  nom: string;
  /** The team's colour, when the player is in it. */
  fond?: string;
  /** The name and the colour of the team that a tap would take the player from. */
  ailleurs?: string;
  /**
   * Drawn as a dot only while `fond` is absent, since a player who is already in this team needs
   * no hint of another.
   */
  point?: string;
};

/** Drawn again only when it changes: every team shows all of the alliance's players. */
const Membre = memo(function Membre({ equipe, nom, fond, ailleurs, point, basculerMembre }: PropsMembre) {
  const theme = useTheme();
  // `fond` does two jobs: its presence is the checked state, and its value paints the chip and
  // decides between dark and light text. The other team's name goes into the spoken label, as the
  // dot alone says nothing to a screen reader.
  return (
    <Press
      retour="selection"
      hitSlop={3}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: !!fond }}
      accessibilityLabel={ailleurs ? `${nom} · ${ailleurs}` : nom}
      onPress={() => basculerMembre(equipe, nom)}
      style={[styles.membre, { backgroundColor: fond ?? alpha(theme.rgb.ink, 0.05) }]}
    >
      <Txt
        v="label"
        color={fond ? (couleurClaire(fond) ? ENCRE : BLANC) : theme.inkDim}
        style={styles.pseudo}
      >
        {fond ? `✓ ${nom}` : nom}
      </Txt>
      {!fond && point && <Point couleur={point} taille={8} />}
    </Press>
  );
});

/**
 * `pseudo` may shrink inside a chip that is at most as wide as its row, so a long name gives way
 * instead of pushing the dot out.
 */
const styles = StyleSheet.create({
  boite: { gap: 10, padding: 10, borderWidth: 1, borderRadius: R.row },
  ligne: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  nom: { fontFamily: F.b },
  supprimer: { width: 38, height: 38, borderRadius: R.pill, alignItems: 'center', justifyContent: 'center' },
  membre: {
    minHeight: 34,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 11,
    borderRadius: R.pill,
  },
  pseudo: { flexShrink: 1 },
});
