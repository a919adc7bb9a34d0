/*
 * Sends what is recorded during a match as analytics events, for club matches and win streak
 * matches. The two public classes differ only in the mode, table preset and club index they
 * supply; MatchEvents does the translation for both. It is created anew for each event, so nothing
 * is carried over from one call to the next.
 */
using Client.Core.Analytics;
using Client.Services.Analytics;
using QuarnMobile.Analytics;
using QuarnMobile.Analytics.Events.Client;
using QuarnMobile.Analytics.Events.Client.Constants;

namespace Client.Analytics;

public sealed class ClubMatchAnalytics(ISender analyticsSender, ClientBaseParameters client)
{
    /// <summary>
    /// Club matches report this one fixed name, while win streak matches get the preset key from
    /// the caller.
    /// </summary>
    private const string TablePreset = "ClubMatchTablePreset";

    public void SendClubMatchEvents(string matchId, int matchClubIndex, IAnalyticEvent analyticEvent) =>
        analyticsSender.SendEvent(new MatchEvents(client, matchId, CoreMatchModes.ClubMatch, TablePreset, matchClubIndex).Create(analyticEvent));
}

public sealed class WinStreakMatchAnalytics(ISender analyticsSender, ClientBaseParameters client)
{
    /// <summary>
    /// The club index is a plain int that has to be filled; -1 can't be mistaken for a club, as 0
    /// could.
    /// </summary>
    private const int NoClub = -1;

    public void SendWinStreakMatchEvents(string matchId, string tablePresetKey, IAnalyticEvent analyticEvent) =>
        analyticsSender.SendEvent(new MatchEvents(client, matchId, CoreMatchModes.WinStreakMatch, tablePresetKey, NoClub).Create(analyticEvent));
}

/// <summary>Turns what one match has recorded into events.</summary>
internal sealed class MatchEvents(ClientBaseParameters client, string matchId, string matchTag, string tablePresetKey, int matchClubIndex)
{
    /// <summary>
    /// The second arm takes only the local player's attempts, so the third gets the rest and
    /// reports them as a bot's, without the client parameters. Opening the deck reports just the
    /// match id; mode, preset and club index go unused there.
    /// </summary>
    public IEvent Create(IAnalyticEvent analyticEvent) => analyticEvent switch
    {
        MatchCuesDeckOpenAnalyticsEvent => new CoreCuesDeckOpenEvent(client, new() { matchId = matchId }),
        MatchAttemptAnalyticsEvent { localPlayer: true } attempt => new CoreMatchAttemptEvent(client, Describe(attempt)),
        MatchAttemptAnalyticsEvent attempt => new CoreMatchBotAttemptEvent(Describe(attempt)),
        _ => throw new ArgumentOutOfRangeException(nameof(analyticEvent))
    };

    /// <summary>
    /// Used for the player and the bot alike, so both kinds of attempt report the same fields.
    /// AttemptTexts throws on a reason, shot or action it doesn't know, and then the whole attempt
    /// goes unsent.
    /// </summary>
    private CoreMatchAttemptParameters Describe(MatchAttemptAnalyticsEvent attempt) => new()
    {
        matchId = matchId,
        matchTag = matchTag,
        tablePresetKey = tablePresetKey,
        cueKey = attempt.cueKey,
        cueLevel = attempt.cueLevel,
        isCueChargeConsumable = attempt.isCueChargeConsumable,
        cueCharge = attempt.cueCharges,
        matchClubIndex = matchClubIndex,
        attemptDurationSeconds = attempt.attemptDurationSeconds,
        cueBallDraggingEnabled = attempt.wasAbleToDragCueBall,
        resultType = AttemptTexts.GetResult(attempt),
        startRightBallsCount = attempt.previousBallCount,
        pottedBallsCount = attempt.pottedBallsCount,
        trickShotName = AttemptTexts.Join(attempt.trickShots),
        force = attempt.controllerForceNorm,
        spinUsed = attempt.hadSpin,
        actionList = AttemptTexts.Join(attempt.actionList),
        usedReactionIdsSelf = attempt.usedReactionIdsSelf,
        usedReactionIdsOpponent = "",
        controlFpsMin = attempt.controlPhaseFps.min,
        controlFpsMax = attempt.controlPhaseFps.max,
        controlFpsAvg = attempt.controlPhaseFps.avg,
        controlFpsWasInterrupted = attempt.controlPhaseFps.wasInterrupted,
        autoAimApplied = attempt.autoAimApplied
    };
}
