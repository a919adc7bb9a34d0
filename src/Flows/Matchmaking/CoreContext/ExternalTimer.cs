using Common.Core.Common.Api;

namespace Client.Scenarios.Matchmaking.CoreContext;

/// <summary>The server's clock, for a match.</summary>
public sealed class ExternalTimer(Player.Timer.IModel timer) : IExternalTimer
{
    public DateTime utcNow => timer.utcNow;
}
