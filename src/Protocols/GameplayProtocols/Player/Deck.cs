/*
 * Keeps the player's chosen cue, assistant and core parameters booster in step between client and
 * server. Both protocols offer the same four changes: requests to the server can be waited on,
 * while messages to the client join a batch and return nothing. Selections travel by key, and only
 * the booster has a call that clears it.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Deck;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SelectCue(RpcBatch batch, string cueKey);
        void SelectAssistant(RpcBatch batch, string assistantKey);
        void SelectCoreParametersBooster(RpcBatch batch, string coreParametersBoosterKey);
        void UnselectCoreParametersBooster(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SelectCue(string cueKey);
        void SelectAssistant(string assistantKey);
        void SelectCoreParametersBooster(string coreParametersBoosterKey);
        void UnselectCoreParametersBooster();
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SelectCue(string cueKey);
        IAsyncOperation SelectAssistant(string assistantKey);
        IAsyncOperation SelectCoreParametersBooster(string coreParametersBoosterKey);
        IAsyncOperation UnselectCoreParametersBooster();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SelectCue(string cueKey);
        IEnumerator SelectAssistant(string assistantKey);
        IEnumerator SelectCoreParametersBooster(string coreParametersBoosterKey);
        IEnumerator UnselectCoreParametersBooster();
    }
}

public sealed class ServerContext
{
    /// <summary>
    /// Required, unlike the other two: a deck always names a cue.
    /// </summary>
    public required string cueKey;
    public string? assistantKey;
    /// <summary>
    /// Null when no booster is selected, which is the state UnselectCoreParametersBooster
    /// describes.
    /// </summary>
    public string? coreParametersBoosterKey;
}
