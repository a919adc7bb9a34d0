/*
 * Runs the tutorial where the player picks an avatar and a nickname, or a nickname alone. The
 * state offers suggestions, the client sends the choice, and the server tells it when the tutorial
 * is over.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.SelectAvatarAndNicknameTutorial;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetTutorialFinished(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetTutorialFinished();
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation ApplyAvatarAndNickname(string avatarKey, string nickname);
        IAsyncOperation ApplyNickname(string nickname);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator ApplyAvatarAndNickname(string avatarKey, string nickname);
        IEnumerator ApplyNickname(string nickname);
    }
}

/// <summary>
/// There is no finished flag: a null list stands for it, so null and an empty list mean different
/// things.
/// </summary>
public sealed class ServerContext
{
    /// <summary>Suggestions to choose from; none once the tutorial is finished.</summary>
    public List<string>? randomNicknames;
}
