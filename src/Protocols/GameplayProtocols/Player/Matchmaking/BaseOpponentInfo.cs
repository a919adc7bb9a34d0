/*
 * Holds the name and avatar shared by club and VIP brawl opponents.
 */
namespace Common.GameplayProtocols.Player.Matchmaking;

public class BaseOpponentInfo
{
    public required Nickname nickname;
    public required BaseAvatar avatar;
}
