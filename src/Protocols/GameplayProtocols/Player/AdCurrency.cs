/*
 * Keeps the reward tokens of watched ads in step between client and server. The client reports
 * tokens through IServer and can wait for the outcome, while IClient pushes additions and
 * consumption back in batches. In the dictionaries the key is the token and the value its
 * placement, so a token can appear once, though several tokens may share a placement.
 */
using System.Collections;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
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

[Secret]
public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation AddRewardToken(string rewardToken, string placementId);
        /// <summary>
        /// Takes several tokens in one call, in the same token to placement form as adRewardsMap.
        /// </summary>
        IAsyncOperation TryAddRewardTokens(Dictionary<string, string> rewardTokens);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator AddRewardToken(string rewardToken, string placementId);
        IEnumerator TryAddRewardTokens(Dictionary<string, string> rewardTokens);
    }
}

public sealed class ServerContext
{
    /// <summary>From the token of a watched ad to its placement.</summary>
    public required Dictionary<string, string> adRewardsMap;
}

/// <summary>
/// A soft protocol exception, for a token that is already held.
/// </summary>
public sealed class RewardTokenIsAlreadyAddedException : SoftProtocolException;
