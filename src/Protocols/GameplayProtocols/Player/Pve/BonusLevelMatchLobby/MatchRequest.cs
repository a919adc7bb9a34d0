/*
 * Names the requested level by index, 0 by default.
 */
namespace Common.GameplayProtocols.Player.Pve.BonusLevelMatchLobby;

public sealed class MatchRequest
{
    public int bonusLevelIndex;
}
