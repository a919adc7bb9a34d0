/*
 * Gives a client the server, token and club for a match session, together with the stakes of
 * leaving it or being rewarded.
 */
namespace Common.GameplayProtocols.Player.Matchmaking;

public sealed class MatchSessionInfo
{
    public required MatchServerInfo matchServerInfo;
    public required string sessionToken;
    public required ForfeitContext forfeitContext;
    public required RewardContext rewardContext;
    public int clubIndex;

    /// <summary>What the player loses by leaving.</summary>
    public sealed class ForfeitContext
    {
        public long softCurrency;
        public int clubPoints;
    }

    /// <summary>
    /// Counterpart of ForfeitContext, but with soft currency only and no club points.
    /// </summary>
    public sealed class RewardContext
    {
        public long softCurrencyReward;
    }
}
