/*
 * Lets the client report ad reward tokens, singly with a placement or several at once as a map.
 * The sender gets an operation to wait on; the receiver does the work in an iterator.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.AdCurrency;

[Secret]
public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation AddRewardToken(string rewardToken, string placementId);
        IAsyncOperation TryAddRewardTokens(Dictionary<string, string> rewardTokens);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator AddRewardToken(string rewardToken, string placementId);
        IEnumerator TryAddRewardTokens(Dictionary<string, string> rewardTokens);
    }
}
