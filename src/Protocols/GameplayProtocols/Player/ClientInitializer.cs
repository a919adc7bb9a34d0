/*
 * Hands a client its whole starting state in a single call. The sender passes one ServerContext
 * and waits on the returned operation, and the receiver gets the same object in a plain
 * synchronous method. Each field holds the context of another protocol, which then sends its own
 * later changes. Because nearly all fields are required, adding one makes object initializers that
 * omit it fail to compile, so a new feature cannot be forgotten where the state is built.
 */
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ClientInitializer;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Returns an operation, unlike the void calls of other client protocols, so the caller can
        /// hold back further work until the state has been delivered.
        /// </summary>
        IAsyncOperation Initialize(ServerContext serverContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        /// <summary>
        /// Returns void and not a coroutine, so the handler cannot spread its work over several
        /// steps by yielding.
        /// </summary>
        void Initialize(ServerContext serverContext);
    }
}

/// <summary>All of the player's state at login, one record a feature.</summary>
public sealed class ServerContext
{
    /// <summary>
    /// The namespace prefix is needed, since a bare ServerContext here would mean this class
    /// itself. Timer is found in the enclosing Player namespace before using directives are looked
    /// at, so an imported Timer type cannot take its place.
    /// </summary>
    public required Timer.ServerContext timer;
    public required SoftCurrency.ServerContext softCurrency;
    public required HardCurrency.ServerContext hardCurrency;
    public required Nickname.ServerContext nickname;
    /// <summary>
    /// Holds both owned and unwatched keys, while the avatar field below has a context of its own.
    /// </summary>
    public required AvatarsCollection.ServerContext avatarsCollection;
    public required Avatar.ServerContext avatar;
    public required Clubs.ServerContext clubs;
    public required ClubUnlocking.ServerContext clubUnlocking;
    public required ClubMaxProgressRewards.ServerContext clubMaxProgressRewards;
    public required ClubMatch.ServerContext clubMatch;
    public required ClubMatchCounter.ServerContext clubMatchCounter;
    /// <summary>
    /// This and the next fields have much the same names, but each ServerContext is a distinct
    /// type, so assigning one to the wrong field does not compile.
    /// </summary>
    public required CuesCollection.ServerContext cuesCollection;
    public required CuesCollectionProgression.ServerContext cuesCollectionProgression;
    public required CuesCollectionProgressionTutorial.ServerContext cuesCollectionProgressionTutorial;
    public required WinStreakTutorial.ServerContext winStreakTutorial;
    public required CuesProgression.ServerContext cuesProgression;
    public required CoreParametersBoosters.ServerContext coreParametersBoosters;
    public required CoreParametersBoostersUnlock.ServerContext coreParametersBoostersUnlock;
    public required CoreParametersBoostersBuyer.ServerContext coreParametersBoostersBuyer;
    /// <summary>
    /// Always present, even for players who may not use the commands; check areAllowed inside it.
    /// </summary>
    public required Cheats.ServerContext cheats;
    public required LootBoxesBuyer.ServerContext lootBoxesBuyer;
    /// <summary>
    /// The soft currency buyer is split into two protocols, for ad slots and hard slots, so each
    /// needs its own field.
    /// </summary>
    public required SoftCurrencyBuyer.AdSlots.ServerContext softCurrencyBuyerAdSlots;
    public required SoftCurrencyBuyer.HardSlots.ServerContext softCurrencyBuyerHardSlots;
    public required HardCurrencyBuyer.ServerContext hardCurrencyBuyer;
    public required SlotLootBoxes.ServerContext slotLootBoxes;
    public required SlotLootBoxesAdsTimeSkipper.ServerContext slotLootBoxesAdsTimeSkipper;
    public required Deck.ServerContext deck;
    /// <summary>
    /// The field says cueCharges but the protocol is CuesCharge; search for both when tracing its
    /// use.
    /// </summary>
    public required CuesCharge.ServerContext cueCharges;
    public required Stats.ServerContext stats;
    public required LeaguesPerks.ServerContext leaguesPerks;
    /// <summary>
    /// Filled from the NewestLeagues protocol, although the field is called just leagues. The perks
    /// are a separate context above.
    /// </summary>
    public required NewestLeagues.ServerContext leagues;
    public required AssistantsCollection.ServerContext assistantsCollection;
    public required AssistantsEnergy.ServerContext assistantsEnergy;
    public required AssistantsProgression.ServerContext assistantsProgression;
    public required AssistantsEnergyTokens.ServerContext assistantsEnergyTokens;
    public required CoreParametersBoostersOffer.ServerContext coreParametersBoostersOffer;
    public required ProgressionOffers.ServerContext progressionOffers;
    /// <summary>
    /// The protocol sits one level deeper, in Offers.TimeOffers, while progressionOffers comes from
    /// directly under Player.
    /// </summary>
    public required Offers.TimeOffers.ServerContext timeOffers;
    public required FirstIapGift.ServerContext firstIapGift;
    public required ReactionsCollection.ServerContext reactionsCollection;
    public required ReactionSource.ServerContext reactionSource;
    public required ReactionsDeck.ServerContext reactionsDeck;
    public required ReactionDirectSale.ServerContext reactionDirectSale;
    public required DirectCueCardBuyer.ServerContext directCueCardBuyer;
    public required IapCurrencyBuyer.ServerContext iapCurrencyBuyer;
    public required IapCurrency.ServerContext iapCurrency;
    public required IntroTutorial.ServerContext introTutorial;
    public required FirstMatchTutorial.ServerContext firstMatchTutorial;
    public required InstallReferrer.ServerContext installReferrer;
    public required FirstLootBoxOpenTutorial.ServerContext firstLootBoxOpenTutorial;

    /// <summary>The name begins with a Cyrillic letter.</summary>
    public required CueGiftTutorial.ServerContext сueGiftTutorial;

    /// <summary>
    /// The field name says second, but the type belongs to WelcomeLootBoxOpenTutorial. Go by the
    /// type when looking for the protocol that handles it.
    /// </summary>
    public required WelcomeLootBoxOpenTutorial.ServerContext secondLootBoxOpenTutorial;
    public required SelectCueTutorial.ServerContext selectCueTutorial;
    public required UpgradeCueTutorial.ServerContext upgradeCueTutorial;
    public required CoreParametersBoosterSelectTutorial.ServerContext coreParametersBoosterSelectTutorial;
    public required SelectAssistantTutorial.ServerContext selectAssistantTutorial;
    public required SelectAvatarAndNicknameTutorial.ServerContext selectAvatarAndNicknameTutorial;
    public required Facebook.ServerContext facebook;
    public required SignInWithApple.ServerContext signInWithApple;
    public required Session.ServerContext session;
    public required SeasonCore.ServerContext seasonCore;
    public required PottedBallsReward.ServerContext pottedBallsReward;
    public required Missions.ServerContext missions;
    public required ClientPrefs.ServerContext clientPrefs;
    public required ClientIp.ServerContext clientIp;
    public required FinishedSeasons.ServerContext finishedSeasons;
    public required FinishedWinStreaks.ServerContext finishedWinStreaks;
    public required PremiumNickname.ServerContext premiumNickname;
    public required AccountProgress.ServerContext accountProgress;
    public required ClubMatchSoftTutorials.ServerContext clubMatchSoftTutorials;
    public required ClubMatchCallingPocketTutorials.ServerContext clubMatchCallingPocketTutorials;
    public required DailyCheckIn.ServerContext dailyCheckIn;
    public required LastChance.ServerContext lastChance;
    /// <summary>
    /// The starting balance to which later ChangeFreeTokensAmount deltas are added. Starting at 3,
    /// deltas of 2 and -1 lead to 4, so a missed or repeated delta leaves the client's total wrong.
    /// </summary>
    public required BullsEyeFreeTokens.ServerContext bullsEyeFreeTokens;
    /// <summary>
    /// Counted apart from the free tokens and changed by its own protocol, so the two balances must
    /// not be merged.
    /// </summary>
    public required BullsEyePaidTokens.ServerContext bullsEyePaidTokens;
    /// <summary>
    /// Required even when the event is closed to the player; that case is an
    /// UnavailableServerStateContext inside it, not a null here.
    /// </summary>
    public required BullsEye.ServerContext bullsEye;
    public required GoodAccruals.ServerContext goodAccruals;
    public required AdCurrency.ServerContext adCurrency;
    public required InfoMessages.ServerContext infoMessages;
    public required WheelTicketsStorage.ServerContext wheelTicketsStorage;
    public required SpinWheel.ServerContext spinWheel;
    public required SpinWheelSeasonBonus.ServerContext spinWheelSeasonBonus;
    public required SpinWheelDailyWatch.ServerContext spinWheelDailyWatch;
    public required WheelTicketsBuyer.ServerContext wheelTicketsBuyer;
    public required GeneralProgressRoadMap.ServerContext generalProgressRoadMap;
    public required GeneralProgressRewards.ServerContext generalProgressRewards;
    /// <summary>
    /// From here on, most names start with pve because the protocols lie under the Pve namespace,
    /// whose short names, such as Activity or Episodes, would say too little alone.
    /// </summary>
    public required Pve.Activity.ServerContext pveActivity;
    public required Pve.ActivityMonitor.ServerContext pveActivityMonitor;
    public required Pve.Episodes.ServerContext pveEpisodes;
    public required Pve.EpisodesProgress.ServerContext pveEpisodesProgress;
    public required Pve.EpisodeReward.ServerContext pveEpisodeReward;
    public required Pve.BonusLevelsProgress.ServerContext pveBonusLevelsProgress;
    public required Pve.CurrentMatchSelection.ServerContext pveCurrentMatchSelection;
    public required Pve.WinStreakBonus.ServerContext pveWinStreakBonus;
    public required Pve.EpisodeBallsCollections.ServerContext pveEpisodeBallsCollections;
    public required Pve.EpisodeBallsCollectionReward.ServerContext pveEpisodeBallsCollectionReward;
    public required Pve.EpisodeBallsWatcher.ServerContext pveEpisodeBallsWatcher;
    /// <summary>
    /// Booster names move the word Booster to the end: Boosters.ExtraHits.Tickets becomes
    /// pveExtraHitsTicketsBooster. The closed pocket, cue ball, reverse step and blast hit boosters
    /// have only this ticket context here.
    /// </summary>
    public required Pve.Boosters.ExtraHits.Tickets.ServerContext pveExtraHitsTicketsBooster;
    public required Pve.Boosters.RemoveClosedPocket.Tickets.ServerContext pveRemoveClosedPocketTicketsBooster;
    public required Pve.Boosters.DragCueBall.Tickets.ServerContext pveDragCueBallTicketsBooster;
    public required Pve.Boosters.ReverseStep.Tickets.ServerContext pveReverseStepTicketsBooster;
    public required Pve.Boosters.BlastHit.Tickets.ServerContext pveBlastHitTicketsBooster;
    /// <summary>
    /// Extra hits, ball removal and extra accuracy each take four contexts: activity, tickets, free
    /// period and ticket buyer. A new booster of this kind needs all four fields, and the tickets
    /// for extra hits stand a few lines above.
    /// </summary>
    public required Pve.Boosters.ExtraHits.Activity.ServerContext pveExtraHitsBoosterActivity;
    /// <summary>
    /// Free periods are separate from tickets, so a booster's availability cannot be judged from
    /// its ticket context alone.
    /// </summary>
    public required Pve.Boosters.ExtraHits.FreePeriod.ServerContext pveExtraHitsFreePeriodBooster;
    public required Pve.Boosters.ExtraHits.TicketsBuyer.ServerContext pveExtraHitsTicketsBoosterBuyer;
    public required Pve.Boosters.BallRemoval.Activity.ServerContext pveBallRemovalBoosterActivity;
    public required Pve.Boosters.BallRemoval.Tickets.ServerContext pveBallRemovalTicketsBooster;
    public required Pve.Boosters.BallRemoval.FreePeriod.ServerContext pveBallRemovalFreePeriodBooster;
    public required Pve.Boosters.BallRemoval.TicketsBuyer.ServerContext pveBallRemovalTicketsBoosterBuyer;
    public required Pve.Boosters.ExtraAccuracy.Activity.ServerContext pveExtraAccuracyBoosterActivity;
    public required Pve.Boosters.ExtraAccuracy.Tickets.ServerContext pveExtraAccuracyTicketsBooster;
    public required Pve.Boosters.ExtraAccuracy.FreePeriod.ServerContext pveExtraAccuracyFreePeriodBooster;
    public required Pve.Boosters.ExtraAccuracy.TicketsBuyer.ServerContext pveExtraAccuracyTicketsBoosterBuyer;
    /// <summary>
    /// Energy follows the same split between tickets and a free period, with further contexts for
    /// automatic recharge, ad entry and buying a full recharge.
    /// </summary>
    public required Pve.Energy.Tickets.ServerContext pveEnergyTickets;
    public required Pve.Energy.FreePeriod.ServerContext pveEnergyFreePeriod;
    public required Pve.Energy.TicketsAutoRecharge.ServerContext pveEnergyTicketsAutoRecharge;
    /// <summary>
    /// Belongs to Pve.Energy like its neighbours, though its name lacks the pve prefix.
    /// </summary>
    public required Pve.Energy.MatchFreeAdEntry.ServerContext matchFreeAdEntry;
    public required Pve.Energy.TicketsFullRechargeBuyer.ServerContext pveEnergyTicketsFullRechargeBuyer;
    public required WinStreakCore.ServerContext winStreakCore;
    public required Matchmaking.ServerContext matchmaking;
    /// <summary>
    /// Each of the three events has its own context type, so a new event needs a new field and not
    /// an entry in a list.
    /// </summary>
    public required Pve.Events.TreasureEvent.ServerContext pveTreasureEvent;
    public required Pve.Events.LikesEvent.ServerContext pveLikesEvent;
    public required Pve.Events.PitfallEvent.ServerContext pvePitfallEvent;
    public required LootBoxExtraSlot.ServerContext lootBoxExtraSlot;
    public required AdViewsCounter.ServerContext adViewsCounter;
    public required IapPurchasesCounter.ServerContext iapPurchasesCounter;
    public required AdsWinnerSoftBonus.ServerContext adsWinnerSoftBonus;
    public required StarterPack.ServerContext starterPack;
    /// <summary>
    /// The context is required, but the offer inside it may be null, so a reader has to check both
    /// the offer and its concrete class.
    /// </summary>
    public required BankruptcyOffer.ServerContext bankruptcyOffer;
    public required HardOffer.ServerContext hardOffer;
    public required VipBrawl.Facade.ServerContext vipBrawlFacade;
    /// <summary>
    /// The list in which an offer is named by its showKey, as in BankruptcyOffer, so a key changed
    /// on one side has to be changed on the other.
    /// </summary>
    public required OffersToShow.ServerContext offersToShow;
    public required MatchFinder.ServerContext matchFinder;

    /// <summary>None when there is no note for the player.</summary>
    public PatchNotes.ServerContext? patchNotes;

    /// <summary>
    /// Required, unlike patchNotes just above, so a finished tutorial still needs a context object.
    /// </summary>
    public required SecondMatchTutorial.ServerContext secondMatchTutorial;
    public required ThirdMatchTutorial.ServerContext thirdMatchTutorial;
    public required FirstLeagueTutorial.ServerContext firstLeagueTutorial;
}
