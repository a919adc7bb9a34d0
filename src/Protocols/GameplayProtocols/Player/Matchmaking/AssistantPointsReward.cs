/*
 * Pairs an assistant key with a change in points, not a total.
 */
namespace Common.GameplayProtocols.Player.Matchmaking;

public sealed class AssistantPointsReward
{
    public required string assistantKey;
    public int pointsDiff;
}
