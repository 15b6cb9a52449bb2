/** The engine's ways to choose armies, in the order that they are shown and run: "arbitre" builds on the two others. */
export const MODELES = ['brasier', 'cascade', 'arbitre'] as const;
export type Modele = (typeof MODELES)[number];

/** Names a model in the texts: `reco.controls.objArbitre` and `reco.controls.objArbitreTip`. */
export const LABEL = { brasier: 'Brasier', cascade: 'Cascade', arbitre: 'Arbitre' } as const satisfies Record<
  Modele,
  string
>;

/** Where the store keeps a model's last result. */
export const cleResultat = (modele: Modele) => `df_reco_sim_v4_${modele}`;
