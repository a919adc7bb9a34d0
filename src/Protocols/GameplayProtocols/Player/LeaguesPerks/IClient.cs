/*
 * Declares the call that tells the client its new perks level index, without the perks themselves.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.LeaguesPerks;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void ChangeLeaguePerksLevelIndex(RpcBatch batch, int perksLevelIndex);
    }

    public interface IReceiver : IRpcReceiver
    {
        void ChangeLeaguePerksLevelIndex(int perksLevelIndex);
    }
}
