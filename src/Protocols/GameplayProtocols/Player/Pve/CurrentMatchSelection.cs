/*
 * Tracks which kind of match the player has selected and tells the client when it changes.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.CurrentMatchSelection;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void ChangeMatchType(RpcBatch batch, ServerContext.MatchType newMatchType);
    }

    public interface IReceiver : IRpcReceiver
    {
        void ChangeMatchType(ServerContext.MatchType newMatchType);
    }
}

public sealed class ServerContext
{
    public MatchType currentMatchType;

    /// <summary>
    /// Numbering starts at 1, so an unset currentMatchType holds 0, which matches no member.
    /// </summary>
    public enum MatchType
    {
        NoMoreLevels = 1,
        Episode = 2,
        BonusLevel = 3,
    }
}
