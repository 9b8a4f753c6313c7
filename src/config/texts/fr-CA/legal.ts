/*
 * Supplies the Canadian French wording for the legal and consent texts: privacy policy, terms of
 * service, referral rules, quote conditions, gift cards and sign-up. Everything sits in one flat
 * object that maps a text key to a finished string, with no functions and no lookup logic. The
 * English module is imported as a type only, so it lends its key names to the compiler and adds
 * nothing at run time, not even a fallback wording. Contact details are the one outside value:
 * they are written into a few strings while the module loads, and the finished object is then
 * exported.
 */
import type en from '@/config/texts/en-CA/legal';
import { contacts } from '@/config/contacts';

/**
 * The Record type ties this object to the English keys: while those stay literal names, a key
 * missing here or present only here fails type checking, though wording and order go unchecked.
 * Some rules are stated twice and must change together: the 25 $ minimum premium is in
 * intro_terms_ca text_26 and quote_terms content_8, and the 10-day COVID-19 refund in
 * intro_terms_ca text_27 and covid_quote_terms content_9. Apostrophes are the curly ’, since a
 * straight one would end a single-quoted string. gift_card toc_1 and toc_2 are two halves of one
 * sentence, so reword them as a pair.
 */
const texts: Record<keyof typeof en, string> = {
  // Privacy policy, Canada
  'intro_privacy_ca:p:text_1':
    'Dernière mise à jour : 5 janvier 2026. Velko Assurance (« Velko », « nous ») vend de l’assurance au moyen de cette application. Ce document explique quels renseignements personnels nous recueillons, à quoi ils nous servent, qui d’autre les voit et ce que vous pouvez nous demander d’en faire.',
  'intro_privacy_ca:p:text_2': 'Votre consentement',
  'intro_privacy_ca:p:text_3':
    'Lorsque vous créez un compte, demandez une soumission ou achetez une police, vous acceptez que nous recueillions, utilisions et communiquions vos renseignements personnels comme il est expliqué ici. Avant de nous donner des renseignements sur une autre personne, par exemple un voyageur ou un bénéficiaire, assurez-vous qu’elle est d’accord ou que vous pouvez décider pour elle.',
  'intro_privacy_ca:p:text_4': 'Ce que nous recueillons',
  'intro_privacy_ca:p:text_5':
    'Nous recueillons seulement ce qu’il nous faut pour vous assurer et nous occuper de vos polices :',
  'intro_privacy_ca:p:text_6':
    'Votre identité : votre nom, votre date de naissance, votre adresse, votre numéro de téléphone et votre adresse courriel.',
  'intro_privacy_ca:p:text_7':
    'Les personnes que vous assurez ou désignez : les mêmes renseignements sur les voyageurs, les membres de votre famille et les bénéficiaires, ainsi que leur lien avec vous.',
  'intro_privacy_ca:p:text_8':
    'Votre santé : votre sexe à la naissance, votre taille et votre poids, si vous fumez ou non, et vos réponses aux questionnaires de santé.',
  'intro_privacy_ca:p:text_9':
    'Votre travail, si vous demandez une protection du revenu : si vous avez un emploi, votre profession et votre tranche de revenu.',
  'intro_privacy_ca:p:text_10': 'Vos voyages : où vous allez, quand et pour combien de temps.',
  'intro_privacy_ca:p:text_11':
    'Vos paiements : ce que vous avez payé, ainsi que le type, les quatre derniers chiffres et la date d’expiration de votre carte de paiement. Le numéro complet de la carte est transmis directement à notre fournisseur de services de paiement; nous ne le conservons pas.',
  'intro_privacy_ca:p:text_12':
    'Votre utilisation de l’application : le modèle de votre appareil, la version de l’application, la langue, les écrans que vous ouvrez et, si vous le permettez, votre position.',
  'intro_privacy_ca:p:text_13':
    'Certains de ces renseignements sont sensibles, surtout vos réponses sur votre santé. Seules les personnes qui en ont besoin pour vous assurer ou traiter une demande de règlement peuvent les voir.',
  'intro_privacy_ca:p:text_14':
    'Vous pouvez laisser une question sans réponse, mais il se peut alors que nous ne puissions pas vous offrir de soumission ou de police.',
  'intro_privacy_ca:p:text_15': 'D’où viennent vos renseignements',
  'intro_privacy_ca:p:text_16':
    'La plupart viennent de vous, lorsque vous utilisez l’application, nous appelez, nous écrivez ou clavardez avec nous. Les autres viennent des sources suivantes :',
  'intro_privacy_ca:p:text_17':
    'Facebook, Google ou Apple, si vous vous connectez avec l’un de ces services : votre nom et votre adresse courriel.',
  'intro_privacy_ca:p:text_18':
    'La personne qui vous assure ou vous désigne comme bénéficiaire, souvent un membre de votre famille.',
  'intro_privacy_ca:p:text_19':
    'L’assureur de votre police et son gestionnaire des demandes de règlement : l’état de votre police et de vos demandes.',
  'intro_privacy_ca:p:text_20':
    'Les bases de données d’assurance et les agences d’évaluation du crédit : vos demandes de règlement passées et vos renseignements de crédit, si le produit l’exige et que la loi le permet.',
  'intro_privacy_ca:p:text_21': 'À quoi ils nous servent',
  'intro_privacy_ca:p:text_22': 'Vos renseignements personnels nous servent à :',
  'intro_privacy_ca:p:text_23':
    'Ouvrir votre compte et vérifier que c’est bien vous qui vous connectez.',
  'intro_privacy_ca:p:text_24': 'Savoir quels produits vous pouvez acheter et en calculer le prix.',
  'intro_privacy_ca:p:text_25': 'Établir, modifier, renouveler et résilier vos polices.',
  'intro_privacy_ca:p:text_26': 'Débiter votre carte de paiement et verser les remboursements.',
  'intro_privacy_ca:p:text_27':
    'Répondre à vos questions et vous aider à présenter vos demandes de règlement.',
  'intro_privacy_ca:p:text_28': 'Déceler et prévenir la fraude, et protéger l’application.',
  'intro_privacy_ca:p:text_29':
    'Respecter les lois sur l’assurance, les impôts et la protection des renseignements personnels.',
  'intro_privacy_ca:p:text_30':
    'Ils nous servent aussi à garder le contact et à améliorer notre service :',
  'intro_privacy_ca:p:text_31':
    'Si vous l’avez accepté, nous vous envoyons des offres d’assurance voyage, vie, santé et autres.',
  'intro_privacy_ca:p:text_32':
    'Si votre téléphone le permet, nous vous envoyons des notifications, par exemple avant l’expiration d’une police.',
  'intro_privacy_ca:p:text_33':
    'Nous étudions comment l’application est utilisée et quelles publicités la font connaître.',
  'intro_privacy_ca:p:text_34':
    'Vous pouvez changer d’avis en tout temps : désactivez les courriels promotionnels dans votre profil, et les notifications dans les paramètres de votre téléphone. Vous recevrez encore les messages que vos polices exigent.',
  'intro_privacy_ca:p:text_35':
    'Le prix d’un produit et la possibilité de l’acheter sont souvent établis automatiquement d’après vos réponses. Vous pouvez nous demander quels renseignements ont mené au résultat, les faire corriger et faire revoir le résultat par une personne.',
  'intro_privacy_ca:p:text_36': 'Qui d’autre les voit',
  'intro_privacy_ca:p:text_37':
    'Nous ne vendons pas vos renseignements personnels. Nous communiquons seulement ce qui est nécessaire, et seulement à ceux qui en ont besoin.',
  'intro_privacy_ca:p:text_38': 'Ce sont :',
  'intro_privacy_ca:p:text_39':
    'Les assureurs et leurs réassureurs, les gestionnaires des demandes de règlement et les sociétés d’assistance qui vous aident en cas d’urgence.',
  'intro_privacy_ca:p:text_40':
    'Les entreprises qui travaillent pour nous, par exemple pour traiter les paiements, conserver les données, envoyer les messages, faire fonctionner notre clavardage ou mesurer l’utilisation de l’application. Elles peuvent utiliser vos renseignements pour ce travail seulement.',
  'intro_privacy_ca:p:text_41':
    'Les autorités, les organismes de réglementation et les tribunaux, lorsque la loi l’exige.',
  'intro_privacy_ca:p:text_42':
    'Certains d’entre eux conservent des renseignements à l’extérieur de votre province ou du Canada, par exemple aux États-Unis, où les autorités locales peuvent avoir le droit de les consulter. Avant d’y envoyer des renseignements, nous vérifions qu’ils seront bien protégés.',
  'intro_privacy_ca:p:text_43': 'Vos droits',
  'intro_privacy_ca:p:text_44': 'Vous pouvez nous demander en tout temps :',
  'intro_privacy_ca:p:text_45':
    'De vous montrer les renseignements personnels que nous avons sur vous, de vous en remettre une copie et de vous dire qui les a reçus.',
  'intro_privacy_ca:p:text_46':
    'De corriger ces renseignements, de les supprimer ou de cesser de les utiliser à une fin que vous aviez acceptée. S’ils sont nécessaires à une police ou si la loi nous oblige à les conserver, nous vous le dirons.',
  'intro_privacy_ca:p:text_47': 'Comment nous les conservons',
  'intro_privacy_ca:p:text_48':
    'Nous conservons vos renseignements seulement tant que nous en avons besoin, et nous les protégeons :',
  'intro_privacy_ca:p:text_49':
    'Si vous avez déjà acheté une police, nous conservons vos renseignements pendant 7 ans après la fin de cette police, comme l’exige la réglementation de l’assurance.',
  'intro_privacy_ca:p:text_50':
    'Si vous n’en avez jamais acheté, nous supprimons vos renseignements lorsque vous nous demandez de supprimer votre compte.',
  'intro_privacy_ca:p:text_51':
    'Tout ce qui circule entre votre téléphone et nos serveurs est chiffré.',
  'intro_privacy_ca:p:text_52':
    'Nos employés et nos partenaires voient seulement ce dont ils ont besoin pour leur travail.',
  'intro_privacy_ca:p:text_53':
    'Si vos renseignements étaient perdus ou volés et que cela risquait de vous causer un préjudice sérieux, nous vous en informerions le plus tôt possible, ainsi que les autorités compétentes.',
  'intro_privacy_ca:p:text_54':
    'Vous pouvez nous aider : choisissez un mot de passe que vous n’utilisez nulle part ailleurs, gardez-le pour vous et verrouillez votre téléphone.',
  'intro_privacy_ca:p:text_55': 'Questions et plaintes',
  'intro_privacy_ca:p:text_56': `Pour exercer un de vos droits, poser une question ou porter plainte, écrivez à notre responsable de la protection des renseignements personnels à ${contacts.privacyEmail} ou appelez au ${contacts.supportPhoneTollFree}.`,
  'intro_privacy_ca:p:text_57':
    'Nous vous répondrons gratuitement dans les 30 jours. Nous pourrions d’abord vous demander de prouver votre identité.',
  'intro_privacy_ca:p:text_58':
    'Dans votre profil, vous pouvez corriger vous-même la plupart de vos renseignements et nous demander de supprimer votre compte. Nous ne pouvons pas supprimer un compte qui a une police en vigueur.',
  'intro_privacy_ca:p:text_59':
    'Si notre réponse ne vous satisfait pas, vous pouvez vous adresser au Commissariat à la protection de la vie privée du Canada ou à l’autorité de votre province (au Québec, la Commission d’accès à l’information).',
  'intro_privacy_ca:p:text_60':
    'Lorsque nous modifions ce document, nous publions ici la nouvelle version avec sa date. Si un changement touche l’utilisation de vos renseignements, nous vous en informons avant qu’il s’applique.',

  // Terms of service, Canada
  'intro_terms_ca:p:text_1':
    'Dernière mise à jour : 5 janvier 2026. Les présentes conditions sont une entente entre vous et Velko Assurance (« Velko », « nous ») au sujet de l’application Velko. En créant un compte ou en utilisant l’application, vous les acceptez.',
  'intro_terms_ca:p:text_2': 'Ce que nous faisons',
  'intro_terms_ca:p:text_3':
    'Velko est une agence d’assurance. Nous vendons des polices et nous nous en occupons pour vous. L’assureur nommé dans votre police en fixe les conditions et paie les demandes de règlement.',
  'intro_terms_ca:p:text_4': 'Cela veut dire que :',
  'intro_terms_ca:p:text_5':
    'Votre police est un contrat entre vous et l’assureur. Pour tout ce qui touche votre couverture, c’est le libellé de la police qui s’applique, et non les présentes conditions.',
  'intro_terms_ca:p:text_6':
    'Ce que vous lisez sur un produit dans l’application est un résumé. Seul le libellé de la police énumère toutes les prestations, limites et exclusions.',
  'intro_terms_ca:p:text_7': 'Qui peut utiliser l’application',
  'intro_terms_ca:p:text_8':
    'Pour ouvrir un compte, vous devez avoir au moins 18 ans et habiter au Canada. Certains produits ont d’autres limites d’âge ou ne sont pas vendus dans toutes les provinces et tous les territoires. L’application vous le dit avant que vous payiez.',
  'intro_terms_ca:p:text_9': 'Votre compte',
  'intro_terms_ca:p:text_10': `Gardez vos renseignements à jour et votre mot de passe pour vous. Si vous croyez que quelqu’un d’autre a utilisé votre compte, changez votre mot de passe et appelez-nous sans tarder au ${contacts.supportPhoneTollFree}.`,
  'intro_terms_ca:p:text_11': 'Vos réponses',
  'intro_terms_ca:p:text_12':
    'Votre prix et votre couverture dépendent de ce que vous nous dites. Répondez à chaque question de façon véridique et complète, pour vous et pour toutes les personnes que vous assurez. Si une réponse est fausse ou incomplète, l’assureur peut refuser une demande de règlement, changer le prix ou annuler la police à compter de son début.',
  'intro_terms_ca:p:text_13': 'Soumissions et prix',
  'intro_terms_ca:p:text_14':
    'Une soumission n’est pas une assurance. Votre couverture commence à la date de début de votre police, et seulement si votre paiement a été accepté et que nous avons confirmé votre achat. Les prix sont en dollars canadiens, et vous voyez les taxes avant de payer. Tant que vous n’avez pas acheté, un prix peut changer.',
  'intro_terms_ca:p:text_15': 'Paiement et renouvellement',
  'intro_terms_ca:p:text_16': 'Lorsque vous achetez une police :',
  'intro_terms_ca:p:text_17':
    'Vous confirmez que la carte de paiement est à vous ou que vous pouvez l’utiliser, et vous nous permettez d’y prélever le montant indiqué.',
  'intro_terms_ca:p:text_18':
    'Si le prix se paie par versements ou chaque année, nous débitons la même carte à chaque échéance jusqu’à la fin de la police.',
  'intro_terms_ca:p:text_19':
    'Si le renouvellement automatique est activé, nous renouvelons la police à son expiration et prélevons le nouveau prix sur votre carte. Nous vous envoyons un courriel au moins 30 jours avant. Jusqu’au jour du renouvellement, vous pouvez nous demander de désactiver le renouvellement automatique.',
  'intro_terms_ca:p:text_20':
    'Si un paiement échoue, nous vous le disons pour que vous puissiez payer autrement. Si le prix reste impayé, l’assureur peut mettre fin à votre couverture.',
  'intro_terms_ca:p:text_21':
    'Lorsque votre carte expire ou est remplacée, ajoutez la nouvelle dans l’application et choisissez-la pour chaque police avant le prochain paiement.',
  'intro_terms_ca:p:text_22':
    'Si vous avez un crédit de carte-cadeau, nous l’utilisons d’abord et prélevons seulement le reste sur votre carte.',
  'intro_terms_ca:p:text_23':
    'Vous pouvez voir en tout temps dans l’application vos polices, leur prochain paiement et la carte qui sera débitée.',
  'intro_terms_ca:p:text_24': 'Résiliations et remboursements',
  'intro_terms_ca:p:text_25':
    'Vous pouvez demander la résiliation d’une police dans l’application ou en nous appelant. Ce qui vous est remboursé dépend du produit :',
  'intro_terms_ca:p:text_26':
    'Assurance voyage : une fois votre police en vigueur, une prime minimale de 25 $ est retenue. Vous recevez un remboursement seulement s’il dépasse 25 $.',
  'intro_terms_ca:p:text_27':
    'Assurance COVID-19 (pandémie) : un remboursement complet dans les 10 jours suivant l’achat si vous n’avez pas voyagé, et aucun par la suite.',
  'intro_terms_ca:p:text_28':
    'Assurance enfants : un remboursement complet dans les 10 jours suivant l’achat, et aucun par la suite.',
  'intro_terms_ca:p:text_29':
    'Assurance vie collective, maladies graves, cancer et accident, prestation hospitalière et protection du revenu : un remboursement complet dans les 30 jours suivant le début de votre couverture, et aucun par la suite.',
  'intro_terms_ca:p:text_30':
    'Pour tous les autres produits, l’un de nos agents autorisés vous dira ce qui vous est remboursé. Si la loi ou le libellé de votre police vous accorde un délai plus long ou un remboursement plus élevé, vous y aurez droit.',
  'intro_terms_ca:p:text_31': 'Autres points à savoir',
  'intro_terms_ca:p:text_32':
    'Utilisez l’application seulement pour vous et les personnes que vous assurez, et seulement à des fins permises par la loi. Ne la copiez pas, ne perturbez pas son fonctionnement et n’essayez pas d’ouvrir des comptes qui ne sont pas les vôtres. Nous pouvons fermer un compte utilisé à mauvais escient. Les polices que vous avez payées restent en vigueur.',
  'intro_terms_ca:p:text_33':
    'Nous faisons de notre mieux pour que l’application soit exacte et disponible, mais nous ne pouvons pas promettre qu’elle le sera toujours. En cas d’urgence, n’attendez pas l’application : appelez le numéro indiqué dans votre police. Les présentes conditions ne vous enlèvent aucun droit que la loi vous donne.',
  'intro_terms_ca:p:text_34':
    'Les lois du Canada et de la province ou du territoire où vous habitez s’appliquent aux présentes conditions, et vous pouvez porter un litige devant les tribunaux de cet endroit. Appelez-nous d’abord : ensemble, nous pouvons régler la plupart des problèmes.',
  'intro_terms_ca:p:text_35': `Nous pouvons modifier les présentes conditions. Nous publions la nouvelle version ici et vous informons des changements importants au moins 30 jours avant qu’ils s’appliquent. Pour toute question, écrivez à ${contacts.supportEmail} ou appelez au ${contacts.supportPhoneTollFree}.`,

  // Rewards: referral program terms, shown in both countries
  'terms:conditions:text': 'Modalités',
  'intro_terms_referral_ca:p:text':
    'Dernière mise à jour : 5 janvier 2026. Les présentes modalités s’appliquent lorsque vous invitez des amis à essayer Velko avec votre lien de parrainage.\r\n\r\n1. Qui peut participer\r\nToute personne qui a un compte Velko, est âgée d’au moins 18 ans et habite au Canada ou aux États-Unis, là où la loi permet de tels tirages. Aucun achat n’est requis.\r\n\r\n2. Comment participer\r\nPartagez votre lien de parrainage. Chaque ami qui ouvre un nouveau compte Velko à partir de votre lien vous donne une participation au tirage du mois. Un même ami ne donne qu’une participation. Vous ne pouvez pas vous parrainer vous-même, et un ami qui a déjà un compte ne donne aucune participation.\r\n\r\n3. Le tirage\r\nDans les 10 premiers jours de chaque mois, nous tirons au hasard un gagnant parmi toutes les participations du mois précédent. Plus il y a de participations, plus les chances de chacune sont faibles.\r\n\r\n4. Le prix\r\nUne carte-cadeau Amazon de 100 $, dans la monnaie du pays où habite le gagnant. Elle ne peut être ni échangée contre de l’argent ni cédée à quelqu’un d’autre. Amazon ne commandite pas ce programme et ne le gère pas.\r\n\r\n5. Si vous gagnez\r\nNous écrivons à l’adresse courriel de votre compte. Vous avez 10 jours pour répondre. Si vous habitez au Canada, vous devez aussi répondre correctement à une question de mathématiques avant de recevoir le prix. Sans réponse de votre part, nous tirons un autre gagnant.\r\n\r\n6. Le crédit de votre ami\r\nUn ami qui ouvre un compte à partir de votre lien reçoit un crédit de 10 $ applicable à une police Velko. Ce crédit ne peut pas être versé en argent.\r\n\r\n7. Franc jeu\r\nEnvoyez votre lien seulement à des gens que vous connaissez et qui seront contents de le recevoir. Nous pouvons annuler les participations et les crédits obtenus au moyen de faux comptes, de visites achetées ou d’envois en masse.\r\n\r\n8. Changements\r\nNous pouvons modifier le programme ou y mettre fin en tout temps. Les participations que vous avez déjà restent valides pour le tirage du mois.',

  // Quote summary: terms and conditions, all products
  'quote_terms:general':
    'Vous autorisez Velko et les assureurs des polices de votre panier à recueillir, à utiliser et à communiquer vos renseignements personnels et ceux des personnes que vous assurez, afin de calculer votre prix, d’établir et de gérer vos polices, et de traiter les demandes de règlement. À cette fin, ils peuvent aussi obtenir vos demandes de règlement passées et, si la loi le permet, vos renseignements de crédit.',

  // Quote summary: terms and conditions, Canadian travel insurance
  'quote_terms:modal:p:title': 'Modalités',
  'quote_terms:modal:p:text':
    'En appuyant sur « Accepter et continuer », vous acceptez ce qui suit :',
  'quote_terms:modal:button:accept_continue': 'Accepter et continuer',
  'quote_terms:modal:p:content_1':
    'Vous avez lu le libellé de la police ou avez eu l’occasion de le lire. Il précise les prestations, les limites et les exclusions qui s’appliquent. Les descriptions de l’application ne sont que des résumés.',
  'quote_terms:modal:p:content_2':
    'Toutes les réponses que vous avez données, pour vous et pour les autres voyageurs, sont véridiques et complètes. Si une réponse à un questionnaire de santé est fausse, une franchise supplémentaire de 15 000 $ US s’applique à chaque demande de règlement.',
  'quote_terms:modal:p:content_3':
    'Chaque voyageur remplit les conditions d’admissibilité du libellé de la police, aujourd’hui et le jour où la couverture commence.',
  'quote_terms:modal:p:content_4':
    'En particulier, aucun voyageur n’est atteint d’une maladie en phase terminale, et aucun médecin n’a déconseillé à l’un d’eux de voyager.',
  'quote_terms:modal:p:content_5':
    'Vous comprenez que la couverture a des limites, et vous avez pris note des trois points suivants :',
  'quote_terms:modal:p:content_61':
    'Si nous vous avons proposé la couverture des troubles médicaux préexistants instables, les voyageurs de 60 ans ou plus, et tous les voyageurs si le voyage dure 35 jours ou plus, l’ont seulement si vous l’avez ajoutée. Pour un Complément – voyage unique, seuls les jours qu’il couvre comptent.',
  'quote_terms:modal:p:content_62':
    'Si votre police comprend la couverture des soins médicaux d’urgence, celle-ci est limitée à 50 000 $ pour un voyageur qui n’a pas de régime d’assurance maladie provincial ou territorial.',
  'quote_terms:modal:p:content_63':
    'Si votre police comporte une franchise, vous payez ce montant vous-même pour chaque voyageur et pour chaque trouble médical ou événement.',
  'quote_terms:modal:p:content_64':
    'Si le gouvernement du Canada déconseillait de se rendre à votre destination avant votre départ, certains frais engagés là-bas pourraient ne pas être couverts.',
  'quote_terms:modal:p:content_7':
    'En cas d’urgence médicale, appelez le numéro d’assistance indiqué dans votre police avant de recevoir des soins ou, si c’est impossible, le plus tôt possible. Si vous devez annuler ou interrompre votre voyage, dites-le-nous sans tarder. Si vous attendez, l’assureur pourrait payer moins.',
  'quote_terms:modal:p:content_8':
    'Une fois votre police en vigueur, une prime minimale de 25 $ est retenue si vous la résiliez. Vous recevez un remboursement seulement s’il dépasse 25 $.',
  'quote_terms:modal:p:content_9':
    'Cette assurance paie après votre régime d’assurance maladie provincial ou territorial et toute autre assurance qui couvre les mêmes frais.',
  'quote_terms:modal:p:content_10':
    'Si votre voyage se prolonge, demandez-nous une couverture supplémentaire avant l’expiration de votre police.',

  // Quote summary: terms and conditions, COVID-19 (pandemic) insurance
  'covid_quote_terms:modal:p:content_1':
    'Vous avez lu le libellé de la police ou avez eu l’occasion de le lire. Il précise les prestations, les limites et les exclusions qui s’appliquent. Les descriptions de l’application ne sont que des résumés.',
  'covid_quote_terms:modal:p:content_2':
    'Toutes les réponses que vous avez données sur le tabagisme et la santé, pour vous et pour les autres voyageurs, sont véridiques et complètes. Si une réponse est fausse, l’assureur peut refuser une demande de règlement.',
  'covid_quote_terms:modal:p:content_3':
    'Cette assurance couvre seulement les frais liés à la pandémie de COVID-19. Elle ne remplace pas votre assurance médicale d’urgence en voyage, qui couvre les autres maladies et les blessures.',
  'covid_quote_terms:modal:p:content_4': 'Les troubles médicaux préexistants ne sont pas couverts.',
  'covid_quote_terms:modal:p:content_5':
    'Chaque voyage est couvert pendant 30 jours au plus. Si vous prévoyez partir plus longtemps, communiquez avec nous avant votre départ.',
  'covid_quote_terms:modal:p:content_6':
    'Si vous avez choisi le plan familial, toutes les personnes assurées habitent sous le même toit et répondent à la définition de famille donnée dans l’application.',
  'covid_quote_terms:modal:p:content_7':
    'Toutes les prestations doivent être organisées à l’avance avec MSH Assistance. En cas d’urgence, appelez le numéro indiqué dans votre police le plus tôt possible.',
  'covid_quote_terms:modal:p:content_8':
    'Votre police dure un an. Si le renouvellement automatique est activé, nous la renouvelons à la fin de l’année et débitons votre carte de paiement. Nous vous envoyons un courriel au moins 30 jours avant, pour que vous puissiez nous demander de désactiver le renouvellement automatique.',
  'covid_quote_terms:modal:p:content_9':
    'Vous recevez un remboursement complet si vous résiliez votre police dans les 10 jours suivant l’achat et n’avez pas voyagé. Par la suite, il n’y a aucun remboursement.',

  // Quote summary: terms and conditions, kids insurance
  'ca:kids_insurance_terms:modal:p:content_1':
    'Vous avez lu le libellé de la police ou avez eu l’occasion de le lire. Il précise les prestations, les limites et les exclusions qui s’appliquent. Les descriptions de l’application ne sont que des résumés.',
  'ca:kids_insurance_terms:modal:p:content_2':
    'Vous vous assurez vous-même, ou vous assurez des enfants dont vous êtes le parent ou le tuteur légal. Un enfant de 18 ans ou plus a accepté d’être assuré.',
  'ca:kids_insurance_terms:modal:p:content_3':
    'Chaque enfant a 26 ans ou moins, et chaque enfant de 18 à 26 ans étudie à temps plein.',
  'ca:kids_insurance_terms:modal:p:content_4':
    'Si vous obtenez le prix familial, les enfants sont frères et sœurs et font partie de votre famille immédiate.',
  'ca:kids_insurance_terms:modal:p:content_5':
    'Cette assurance complète votre régime d’assurance maladie provincial ou territorial. Elle paie seulement ce que ce régime ne paie pas.',
  'ca:kids_insurance_terms:modal:p:content_6':
    'Toutes les prestations doivent être organisées à l’avance avec MSH Assistance. En cas d’urgence, appelez le numéro indiqué dans votre police le plus tôt possible.',
  'ca:kids_insurance_terms:modal:p:content_7':
    'Vous payez une fois par année. Le prix des années suivantes peut différer de celui de la première année.',
  'ca:kids_insurance_terms:modal:p:content_8':
    'Vous recevez un remboursement complet si vous résiliez votre police dans les 10 jours suivant l’achat. Par la suite, il n’y a aucun remboursement.',

  // Gift card
  'gift_card:p:title': 'Carte-cadeau',
  'gift_card:p:subtitle':
    'Entrez le code de votre carte-cadeau pour ajouter sa valeur à votre solde.',
  'gift_card:p:your_balance': 'Votre solde',
  'gift_card:p:enter_code': 'Entrez le code',
  'gift_card:button:apply': 'Ajouter',
  'gift_card:p:code_applied': 'Votre carte-cadeau a été ajoutée à votre solde.',
  'gift_card:p:code_didnot_work': 'Ce code n’a pas fonctionné.',
  'gift_card:button:buy_insurance': 'Acheter une assurance',
  'gift_card:button:earn_more_credits': 'Obtenir plus de crédit',
  'gift_card:link:toc_1': 'Des modalités',
  'gift_card:p:toc_2': 's’appliquent aux cartes-cadeaux.',

  // Gift card: terms and conditions
  'gift_card:modal:p:title': 'Modalités des cartes-cadeaux',
  'gift_card:modal:p:text_1':
    'Les présentes modalités s’appliquent aux cartes-cadeaux Velko et au crédit de votre compte. En ajoutant une carte-cadeau à votre solde, vous les acceptez.',
  'gift_card:modal:p:text_2': 'Ajouter une carte-cadeau',
  'gift_card:modal:p:text_3':
    'Pour ajouter une carte-cadeau, entrez son code dans l’application. Sa pleine valeur s’ajoute aussitôt à votre solde.',
  'gift_card:modal:p:text_4': 'Chaque code fonctionne une seule fois et pour un seul compte.',
  'gift_card:modal:p:text_5':
    'Une fois ajoutée, une carte-cadeau ne peut pas être transférée à un autre compte.',
  'gift_card:modal:p:text_6': 'Utiliser votre crédit',
  'gift_card:modal:p:text_7':
    'Votre crédit peut servir à acheter n’importe quelle police que Velko vend dans l’application.',
  'gift_card:modal:p:text_8':
    'Nous utilisons d’abord votre crédit et prélevons seulement le reste sur votre carte de paiement. Votre soumission indique les deux montants.',
  'gift_card:modal:p:text_9': 'Ce que vous n’utilisez pas reste dans votre solde.',
  'gift_card:modal:p:text_10':
    'Le crédit ne peut pas servir à une police que vous avez déjà payée.',
  'gift_card:modal:p:text_11':
    'Le crédit ne peut pas être échangé contre de l’argent, sauf si la loi l’exige là où vous habitez.',
  'gift_card:modal:p:text_12': 'Valeur et expiration',
  'gift_card:modal:p:text_13':
    'Une carte-cadeau a la valeur pour laquelle elle a été émise, dans la monnaie de votre pays de résidence.',
  'gift_card:modal:p:text_14':
    'Les cartes-cadeaux achetées n’expirent jamais, et nous n’exigeons aucuns frais.',
  'gift_card:modal:p:text_15':
    'Le crédit que nous offrons, par exemple lors d’une promotion, peut avoir une date de fin. S’il en a une, nous vous le disons lorsque vous le recevez.',
  'gift_card:modal:p:text_16': 'Remboursements',
  'gift_card:modal:p:text_17':
    'Si vous résiliez une police payée avec du crédit, tout remboursement de cette partie retourne dans votre solde.',
  'gift_card:modal:p:text_18':
    'Les cartes-cadeaux elles-mêmes ne sont pas remboursables, sauf si la loi le permet.',
  'gift_card:modal:p:text_19': 'Cartes-cadeaux perdues ou mal utilisées',
  'gift_card:modal:p:text_20':
    'Gardez le code aussi précieusement que de l’argent. Si quelqu’un d’autre l’utilise, nous ne pourrons peut-être pas le remplacer.',
  'gift_card:modal:p:text_21':
    'Nous pouvons bloquer les cartes-cadeaux et le crédit obtenus par fraude ou par erreur.',
  'gift_card:modal:p:text_22': 'Questions',
  'gift_card:modal:p:text_23': `Si un code ne fonctionne pas ou si votre solde semble erroné, écrivez à ${contacts.supportEmail} ou appelez au ${contacts.supportPhoneTollFree}.`,

  // End of the sign-up: what the customer agrees to
  'signup_finish:modal:p:terms_title': 'Avant de commencer',
  'signup_finish:modal:p:terms_1': 'En terminant votre inscription, vous confirmez ce qui suit :',
  'signup_finish:modal:p:terms_2': 'Vous avez au moins 18 ans.',
  'signup_finish:modal:p:terms_3':
    'Les renseignements que vous nous avez donnés sont les vôtres, et ils sont exacts.',
  'signup_finish:modal:p:terms_4':
    'Vous habitez dans le pays que vous avez choisi. Si vous déménagez, vous nous le direz, car votre couverture peut en dépendre.',
  'signup_finish:modal:p:terms_5': 'Vous garderez votre mot de passe pour vous.',
  'signup_finish:modal:p:terms_6':
    'Vous ajouterez d’autres personnes à votre compte seulement si elles sont d’accord ou si vous pouvez décider pour elles.',
  'signup_finish:modal:p:terms_7':
    'Vous répondrez à nos questions de façon véridique. Une fausse réponse peut vous faire perdre votre couverture.',
  'signup_finish:modal:p:terms_8':
    'Vous savez qu’un compte est gratuit et n’est pas une assurance. Votre couverture commence seulement lorsque vous avez acheté une police.',
  'signup_finish:modal:p:terms_9':
    'Nous pouvons communiquer avec vous par courriel, par téléphone ou par notification au sujet de votre compte et de vos polices.',
  'signup_finish:modal:p:terms_10':
    'Nous vous envoyons des offres seulement si vous avez accepté d’en recevoir.',
  'signup_finish:modal:p:terms_11':
    'Nous traitons vos renseignements personnels comme l’explique notre politique de confidentialité.',
  'signup_finish:modal:p:terms_12':
    'Lorsque vous n’avez aucune police en vigueur, vous pouvez nous demander de supprimer votre compte dans votre profil.',
};

/**
 * Importers get plain strings with nothing left to fill in. The templates that use contacts, such
 * as intro_privacy_ca text_56 and gift_card text_23, are evaluated once, when this module first
 * loads, so a contact value changed later in the running app would not reach them. The referral
 * text is a single string whose numbered sections are separated by \r\n, so its layout depends on
 * those breaks being kept on display; the privacy policy and terms of service instead use one key
 * per paragraph.
 */
export default texts;
