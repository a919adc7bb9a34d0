using Client.PvpClubMatch;
using Common.Matchmaking.Protocols.Cheats;
using QuarnMobile.AsyncOperation;

namespace Client.Scenarios.Matchmaking;

/// <summary>A running live match, as far as the cheats may touch it.</summary>
public interface IMatchHolder
{
    bool isConnected { get; }

    IAsyncOperation ForcedFinishMatch(ForcedFinishMatchContext context);
}

public sealed class MatchHolderContainer
{
    /// <summary>None outside a live match.</summary>
    public IMatchHolder? matchHolder { get; private set; }

    public void SetMatchHolder(IMatchHolder? holder) => matchHolder = holder;
}

internal sealed class CheatsMatchHolder(Match match) : IMatchHolder
{
    public bool isConnected => !match.connectionMonitorModel.isDisconnected;

    public IAsyncOperation ForcedFinishMatch(ForcedFinishMatchContext context) => match.cheatsExecutor.ForcedFinishMatch(context);
}
