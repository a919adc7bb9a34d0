/*
 * Tells the client which ad reward tokens were added or used up. Additions come as a token to
 * placement map, while consumption needs the token alone, since it is the key.
 */
using QuarnMobile.Network;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.AdCurrency;

[Secret]
public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void AddRewardTokens(RpcBatch batch, Dictionary<string, string> rewardTokens);
        void ConsumeRewardToken(RpcBatch batch, string rewardToken);
    }

    public interface IReceiver : IRpcReceiver
    {
        void AddRewardTokens(Dictionary<string, string> rewardTokens);
        void ConsumeRewardToken(string rewardToken);
    }
}
