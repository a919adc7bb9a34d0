/*
 * Draws a new mission of a given difficulty that the player is able to complete. Draw takes the
 * kinds with a target above 0, sorts them by how many held missions are like them, and adds a
 * random fraction below 1 that only shuffles ties. It then creates and fits one kind after
 * another, lazily, until TryFit accepts one. If none fitted, First would throw; the check in
 * MissionsConfig prevents this by demanding targets for WinMatches, which fits any player.
 * Missions calls Draw and stores the result.
 */
using Common.DataTypes;
using QuarnMobile.MathHelpers;
using static Common.GameplayProtocols.Player.Missions.ServerContext;

namespace LocalServer.Features;

/// <summary>Missions that need a wheel or an event are drawn only while that feature says that they can be done.</summary>
public interface IAllowsMissions
{
    /// <summary>
    /// Asked while a mission is being fitted, before it has a key or is stored. One feature that
    /// agrees is enough.
    /// </summary>
    bool Allows(BaseClientMission mission);
}

/// <summary>Makes up missions that the player can do now.</summary>
public sealed class MissionDraw(MissionsConfig config, Clubs.Config clubs, Common.GameplayConfigs.Player.Cues.ConfigModel cues) : Feature
{
    /// <summary>
    /// Balls are numbered from 1, so the range in TryFit runs from 1 to 15.
    /// </summary>
    private const int Balls = 15;

    /// <summary>Kinds that mostly count together, so that a player would take them for the same mission.</summary>
    private static readonly string[][] _alike =
    [
        ["WinMatches", "WinMatchesOnMaxUnlockedClub"],
        ["PotBallWithCue", "PotBallsOnMaxUnlockedClub"],
        ["TakeHitWithAnyCue", "TakeHitWithAnyCueOnMaxUnlockedClub", "TakeHitWithCue"],
        ["CollectAnyCueCards", "CollectCueCards"],
        ["OpenLootBoxes", "OpenLootBoxesOnMaxUnlockedClub"]
    ];

    /// <summary>
    /// Read anew for each draw. A mission already drawn keeps the club it was given, even if the
    /// player unlocks a higher one later.
    /// </summary>
    private int clubIndex => Get<Clubs>().maxUnlockedClubIndex;

    /// <param name="held">Kinds that the player has already come last, and those that are like them.</param>
    public BaseClientMission Draw(MissionDifficulty difficulty, IEnumerable<BaseClientMission> held) =>
        config.targets.Keys.Where(type => config.targets[type].Get(difficulty) > 0)
            .OrderBy(type => held.Count(mission => AreAlike(mission.type, type)) + random.NextDouble())
            .Select(type => Create(type, difficulty))
            .First(TryFit);

    /// <summary>
    /// A kind in none of the groups is like itself only.
    /// </summary>
    private static bool AreAlike(string type, string other) => type == other || _alike.Any(kinds => kinds.Contains(type) && kinds.Contains(other));

    private BaseClientMission Create(string type, MissionDifficulty difficulty)
    {
        // The type is found by name and made without arguments. Both null-forgiving marks rest on
        // MissionsConfig.Check, which refuses unknown and abstract kinds.
        var mission = (BaseClientMission)Activator.CreateInstance(MissionsConfig.FindKind(type)!)!;
        var target = config.targets[type].Get(difficulty);
        mission.type = type;
        // Normal and hard missions share one pool, so MissionsConfig.GetDifficulty later has to
        // tell them apart by their tokens.
        mission.pool = difficulty == MissionDifficulty.Daily ? MissionPool.Daily : MissionPool.Season;
        mission.tokens = config.tokens.Get(difficulty);
        // The soft currency target is a number of prizes of the player's best club: 3 with a prize
        // of 1000 asks for 3000. It is the one long goal, and Missions.Book picks its arithmetic
        // by that type.
        mission.rawGoal = mission is CollectSoftClientMission ? new LongGoal(target * clubs.clubs[clubIndex].prize).GetRaw() : new IntGoal(target).GetRaw();
        return mission;
    }

    /// <summary>Fills in what the mission is about, from what the player has.</summary>
    private bool TryFit(BaseClientMission mission)
    {
        var (ownedCues, assistants) = (Get<Cues>().state.owned.Keys, Get<Assistants>().state.owned.Keys);
        // False sends Draw on to the next kind and drops this mission, so half-filled fields do no
        // harm. The goal must be set before, since several arms compare it with what the player
        // can still gain: 4 missing cards can't serve a target of 5. The last arm accepts kinds
        // that need nothing special.
        return mission switch
        {
            ClubClientMission inClub => TryPick([clubIndex], out inClub.clubIndex),
            PotBallClientMission pot => TryPick(Enumerable.Range(1, Balls), out pot.ballIndex),
            PotBallWithCueClientMission pot => TryPick(ownedCues, out pot.cueKey),
            TakeHitWithCueClientMission hit => TryPick(ownedCues, out hit.cueKey),
            TakeTrickShotClientMission trick => TryPick(Enum.GetValues<TrickShot>(), out trick.trickShot),
            WinMatchesInLimitedMovesClientMission quick => TryPick([config.movesLimit], out quick.movesLimit),
            PlayMatchesWithAssistantClientMission play => TryPick(assistants, out play.assistantKey),
            CollectAssistantPointsClientMission points => TryPick(assistants.Where(key => HasRoom(key, points)), out points.assistantKey),
            RefillAssistantEnergyClientMission => assistants.Count > 0,
            CollectAnyCueCardsClientMission => Enum.GetValues<CueRarity>().Sum(CountMissingCards) >= GetTarget(mission),
            CollectCueCardsClientMission cards =>
                TryPick(new[] { CueRarity.Common, CueRarity.Rare }.Where(rarity => CountMissingCards(rarity) >= GetTarget(cards)), out cards.rarity),
            UpgradeAnyCueClientMission => ownedCues.Sum(key => cues.progression.GetMaxLevelIndex(key) - Get<Cues>().GetLevelIndex(key)) >= GetTarget(mission),
            CollectExperienceClientMission =>
                Get<AccountProgress>().Foresee(GetTarget(mission)).experience - Get<AccountProgress>().state.experience >= GetTarget(mission),
            SpinWheelClientMission or CollectBullsEyeRewardClientMission or WinStreakEventPlayMatchesClientMission or WinStreakEventCompletedClientMission =>
                account.All<IAllowsMissions>().Any(feature => feature.Allows(mission)),
            _ => true
        };
    }

    /// <summary>
    /// For int goals only; the soft currency mission, whose goal is long, falls to the last arm of
    /// TryFit and never gets here.
    /// </summary>
    private static int GetTarget(BaseClientMission mission) => GoalsRetriever.Retrieve<int>(mission.rawGoal).targetValue;

    /// <summary>
    /// The whole target must fit: if Limit cuts 50 down to 30, this assistant isn't offered.
    /// </summary>
    private bool HasRoom(string assistantKey, BaseClientMission mission) => Get<Assistants>().Limit(assistantKey, GetTarget(mission)) == GetTarget(mission);

    /// <summary>Of the cues that boxes hold. Any further card becomes chips, which no mission counts.</summary>
    private int CountMissingCards(CueRarity rarity) =>
        Get<Cues>().GetDroppable(rarity, clubIndex).Where(key => cues.collection.GetCueRarity(key) == rarity).Sum(Get<Cues>().GetMissingCards);

    private bool TryPick<T>(IEnumerable<T> choices, out T picked)
    {
        // Copied once, because the choices may be a lazy query that would otherwise run its
        // filters again for the count and the pick.
        T[] all = [.. choices];
        // With no choices the out value is only a default; callers must go by the result.
        picked = all.Length > 0 ? random.Pick(all) : default!;
        return all.Length > 0;
    }
}
