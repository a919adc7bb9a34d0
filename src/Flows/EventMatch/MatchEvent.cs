using Art.Events;
using Client.Ui.WinStreak;
using Common.Core.Configuration;
using Common.Core.Pool8.Api;
using QuarnMobile.Analytics.Events.Client.Constants;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using Brawl = Common.GameplayProtocols.Player.VipBrawl.Facade;
using Finder = Common.GameplayProtocols.Player.MatchFinder.ServerContext;
using ServerContext = Common.Matchmaking.Protocols.ClientInitializer.ServerContext;
using Streak = Common.GameplayProtocols.Player.WinStreakCore;

namespace Client.Scenarios.Pvp;

/// <summary>All in which the matches of a win streak and those of the brawl differ.</summary>
public interface IMatchEvent
{
    EventLook look { get; }

    /// <summary>For the analytics.</summary>
    string modeTag { get; }

    /// <summary>Of the match that the last session has left.</summary>
    string pendingMatchActionId { get; }

    /// <summary>How the server says that it won't start a match.</summary>
    bool IsRefusal(Exception exception);

    /// <summary>For a search that has run out of time; it counts as cancelled unless this throws.</summary>
    void OnSearchTimeout();

    /// <summary>With the table's look and sound.</summary>
    BaseMatchContext CreateMatchContext(ServerContext serverContext, CoreConfiguration config);

    /// <returns>None for a match that came to nothing.</returns>
    IAsyncOperation<EventMatchOutcome?> ApplyMatchResult();

    IAsyncOperation NotifyCluster();
    IAsyncOperation FinishMissingMatch();
}

public sealed class WinStreakMatchEvent(Player.IPlayer player, EventLook look) : IMatchEvent
{
    public EventLook look { get; } = look;
    public string modeTag => CoreMatchModes.WinStreakMatch;
    public string pendingMatchActionId => player.matchFinderModel.GetTypedMatchInfo<Finder.WinStreakMatchInfo>().matchActionId;

    public bool IsRefusal(Exception exception) => exception is Streak.EventIsNotActiveSoftProtocolException;

    public void OnSearchTimeout() { }

    public BaseMatchContext CreateMatchContext(ServerContext serverContext, CoreConfiguration config)
    {
        var table = config.tablePresets.GetTablePreset(serverContext.winStreak?.viewTablePresetKey ?? throw new Exception("WinStreak context not set"));
        return new WinStreakMatchContext
        {
            tableVisualizationPrefabPath = table.tableTemplatePath,
            matchBackgroundSoundName = table.soundKey,
            logoSprite = look.logoSprite,
        };
    }

    public IAsyncOperation<EventMatchOutcome?> ApplyMatchResult() => player.winStreakCoreController.ApplyMatchResult().WithResultConverter(result =>
        result is Streak.AppliedMatchResult { localPlayerDelta: var delta } applied
            ? new EventMatchOutcome(applied.won, delta.accountProgressReward?.appliedGood, delta.seasonTokens?.count ?? 0)
            : null);

    public IAsyncOperation NotifyCluster() => player.winStreakCoreController.NotifyCluster();

    public IAsyncOperation FinishMissingMatch() => player.winStreakCoreController.FinishMissingMatch();
}

public sealed class VipBrawlMatchEvent(Player.IPlayer player) : IMatchEvent
{
    public EventLook look => EventLook.brawl;
    public string modeTag => CoreMatchModes.VipBrawl;
    public string pendingMatchActionId => player.matchFinderModel.GetTypedMatchInfo<Finder.VipBrawlMatchInfo>().matchActionId;

    public bool IsRefusal(Exception exception) => exception is Brawl.EventIsNotActiveSoftProtocolException;

    public void OnSearchTimeout() => throw new Exception("VipBrawl search timeout. Match should be");

    public BaseMatchContext CreateMatchContext(ServerContext serverContext, CoreConfiguration config)
    {
        var table = config.tablePresets.GetTablePreset(look.key);
        return new VipBrawlMatchContext { tableVisualizationPrefabPath = table.tableTemplatePath, matchBackgroundSoundName = table.soundKey };
    }

    public IAsyncOperation<EventMatchOutcome?> ApplyMatchResult() => player.vipBrawlFacade.ApplyMatchResult().WithResultConverter(result =>
        result is Brawl.AppliedMatchResult { localPlayerDelta: var delta } applied
            ? new EventMatchOutcome(applied.won, delta.accountProgressReward?.appliedGood, delta.seasonTokens?.count ?? 0)
            : null);

    public IAsyncOperation NotifyCluster() => player.vipBrawlFacade.NotifyCluster();

    public IAsyncOperation FinishMissingMatch() => player.vipBrawlFacade.FinishMissingMatch();
}
