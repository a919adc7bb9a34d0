/*
 * Tracks which assistants a player owns and which of them are still to be looked at. IClient
 * announces a newly owned assistant, and IServer lets the client mark one as watched; assistants
 * are named by string key throughout.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.AssistantsCollection;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void AddOwnedAssistant(RpcBatch batch, string assistantKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        void AddOwnedAssistant(string assistantKey);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetWatched(string assistantKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetWatched(string assistantKey);
    }
}

public sealed class ServerContext
{
    public required List<string> ownedAssistantKeys;
    /// <summary>
    /// Kept as a list apart from ownedAssistantKeys, so the two must be updated together.
    /// </summary>
    public required List<string> unwatchedAssistantKeys;
    public required List<string> assistants;
}
