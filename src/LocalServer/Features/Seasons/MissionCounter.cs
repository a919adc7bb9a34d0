/*
 * Turns match results, grants, charges and other events into amounts of mission progress. Each On
 * handler gives Missions.Count either a function from mission to amount or a mission type with one
 * amount; Missions drops the zeros and books the rest when the transaction ends. A club match
 * arrives through On(ClubMatchSettled), which hands its report to CountMatch and then counts what
 * only the settlement knows. Nothing is stored here: where an amount depends on earlier progress,
 * it is read from the mission's own goal.
 */
using Common.DataTypes;
using Common.GameplayConfigs.Player.Prices;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.MathHelpers;
using static Common.GameplayProtocols.Player.Missions.ServerContext;

namespace LocalServer.Features;

/// <summary>Tells the missions what each thing that happens is worth to them.</summary>
public sealed class MissionCounter(Common.GameplayConfigs.Player.Cues.ConfigModel cues) : Feature,
    IHears<ClubMatchSettled>, IHears<Granted>, IHears<Charged>, IHears<CueUpgraded>, IHears<LootBoxOpened>, IHears<AssistantRecharged>, IHears<WheelSpun>,
    IHears<BullsEyeRewardsCollected>, IHears<EventMatchCounted>, IHears<WinStreakCompleted>
{
    private Missions missions => Get<Missions>();

    public void On(ClubMatchSettled settled)
    {
        // The assistant's reward can be null. Drawn missions carry a real assistant key, so both
        // assistant arms below then fail to match and give 0.
        var (settlement, assistant) = (settled.settlement, settled.settlement.reward.assistantPointsReward);
        CountMatch(settlement.report, settlement.clubIndex);
        // This adds to the same tally as CountMatch above, so a kind of mission that got an amount
        // in both would be counted twice for one match.
        missions.Count(mission => mission switch
        {
            PlayMatchesWithAssistantClientMission play when play.assistantKey == assistant?.assistantKey => 1,
            CollectAssistantPointsClientMission points when points.assistantKey == assistant?.assistantKey => assistant.pointsDiff,

            // a full club would else leave the mission without a way
            CollectClubPointsClientMission when settlement.report.isWon => Math.Max(1, settlement.reward.clubPointsDiff + settlement.reward.clubPointsBonus),
            _ => 0
        });
    }

    /// <param name="clubIndex">None for the match of an event.</param>
    public void CountMatch(MatchReport report, int? clubIndex = null)
    {
        var attempts = report.moves.SelectMany(move => move.attempts).ToList();
        // An attempt without a cue key is no hit. It is left out of the hit and ball counts, yet
        // still takes part in bestMove, breakShot and the check for falls.
        var hits = attempts.FindAll(attempt => !string.IsNullOrEmpty(attempt.cueKey));
        var potted = hits.SelectMany(hit => hit.pocketedBalls.rightPocketedBallsIndexes).ToList();
        // Sums the right balls over the attempts of one move, then takes the best move: moves of
        // 2, 0 and 1 + 3 balls give 4. DefaultIfEmpty makes a report without moves give 0, where
        // Max alone would throw.
        var bestMove = report.moves.Select(move => move.attempts.Sum(attempt => attempt.pocketedBalls.rightPocketedBallsIndexes.Count)).DefaultIfEmpty().Max();
        var breakShot = report.moves.Find(move => move.order == 0)?.attempts.FirstOrDefault();
        // The order of the arms matters. The first gives 0 to a club mission if the match was in a
        // lower club or had none, because a comparison with null is false. The arm for a lost
        // match ends the list for losers, so the arms below it need not ask for a win. Best move
        // and win streak are goals to be set, not added to: a best of 5 over progress 3 gives 2,
        // and a loss at streak 3 gives -3, which brings it back to 0.
        missions.Count(mission => mission switch
        {
            ClubClientMission inClub when !(clubIndex >= inClub.clubIndex) => 0,
            PlayMatchesOnMaxUnlockedClubClientMission => 1,
            TakeHitWithAnyCueClientMission or TakeHitWithAnyCueOnMaxUnlockedClubClientMission => hits.Count,
            TakeHitWithCueClientMission withCue => hits.Count(hit => hit.cueKey == withCue.cueKey),
            TakeTrickShotClientMission trick => hits.Sum(hit => hit.trickShots.Count(shot => shot == trick.trickShot)),
            PotBallsOnMaxUnlockedClubClientMission => potted.Count,
            PotBallClientMission pot => potted.Count(ball => ball == pot.ballIndex),
            PotBallWithCueClientMission withCue => hits.Where(hit => hit.cueKey == withCue.cueKey).Sum(hit => hit.pocketedBalls.rightPocketedBallsIndexes.Count),
            PotBallOnBreakTriangleClientMission => breakShot?.pocketedBalls.rightPocketedBallsIndexes.Count ?? 0,
            PotBallsAtOneMoveClientMission => Math.Max(0, bestMove - GetProgress(mission)),
            WinStreakOnMaxUnlockedClubClientMission => report.isWon ? 1 : -GetProgress(mission),
            _ when !report.isWon => 0,
            WinMatchesClientMission or WinMatchesOnMaxUnlockedClubClientMission => 1,
            WinMatchesInLimitedMovesClientMission quick when report.moves.Count <= quick.movesLimit => 1,
            WinMatchesWithoutFallClientMission when attempts.TrueForAll(attempt => attempt.fall == FallReason.None) => 1,
            WinMatchesWithoutPocketOpponentsBallsClientMission when !hits.Any(hit => hit.pocketedBalls.wrongPocketedBallsIndexes.Any(IsOfAGroup)) => 1,
            TakeDenialClientMission when report.isClearTable => 1,
            _ => 0
        });
    }

    /// <summary>
    /// Counts the real change of the balance rather than the nominal size of the good: cards going
    /// from 3 to 8 count as 5. A pair of mission and good that isn't listed gives 0.
    /// </summary>
    public void On(Granted granted) => missions.Count(mission => (mission, granted.good) switch
    {
        (CollectSoftClientMission, SoftCurrencyAppliedGood chips) => chips.newAmount - chips.previousAmount,
        (CollectHardClientMission, HardCurrencyAppliedGood gems) => gems.newAmount - gems.previousAmount,
        (CollectExperienceClientMission, AccountProgressAppliedGood progress) => progress.experience - progress.oldExperience,
        (CollectAnyCueCardsClientMission, CueAppliedGood cards) => cards.newCount - cards.previousCount,
        (CollectCueCardsClientMission wanted, CueAppliedGood cards) when cues.collection.GetCueRarity(cards.cueKey) == wanted.rarity =>
            cards.newCount - cards.previousCount,
        _ => 0
    });

    /// <summary>
    /// Any price that isn't in hard currency fails the cast and becomes 0, which Missions.Count
    /// skips.
    /// </summary>
    public void On(Charged charged) => missions.Count<SpendHardClientMission>((charged.price as HardCurrencyPriceConfig)?.amount ?? 0);

    public void On(CueUpgraded upgraded) => missions.Count<UpgradeAnyCueClientMission>();

    public void On(AssistantRecharged recharged) => missions.Count<RefillAssistantEnergyClientMission>();

    public void On(WheelSpun spun) => missions.Count<SpinWheelClientMission>();

    public void On(BullsEyeRewardsCollected collected) => missions.Count<CollectBullsEyeRewardClientMission>(collected.count);

    public void On(EventMatchCounted counted) => missions.Count<WinStreakEventPlayMatchesClientMission>(counted.terms.kind == EventKind.WinStreak ? 1 : 0);

    public void On(WinStreakCompleted completed) => missions.Count<WinStreakEventCompletedClientMission>();

    /// <summary>
    /// A box of a higher club than the mission's counts too, as with matches.
    /// </summary>
    public void On(LootBoxOpened opened) => missions.Count(mission => mission switch
    {
        OpenLootBoxesClientMission => 1,
        OpenLootBoxesOnMaxUnlockedClubClientMission inClub when opened.clubIndex >= inClub.clubIndex => 1,
        _ => 0
    });

    /// <summary>
    /// Leaves out the cue ball and the 8, so pocketing either by mistake doesn't spoil a win
    /// without opponents' balls.
    /// </summary>
    private static bool IsOfAGroup(int ball) => (BallType)ball is not (BallType.CueBall or BallType.Ball8);

    /// <summary>
    /// Works for int goals only. It sees what is already booked, not the amounts that Missions
    /// still holds for the current transaction.
    /// </summary>
    private static int GetProgress(BaseClientMission mission) => GoalsRetriever.Retrieve<int>(mission.rawGoal).currentValue;
}
