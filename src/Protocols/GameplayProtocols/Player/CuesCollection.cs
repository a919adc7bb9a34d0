/*
 * Defines the cue collection. ServerContext describes the cues in one dictionary and records owned
 * and unwatched cues as lists of keys into it. AddOwnedCue therefore sends just a key, and
 * SetWatched tells the server that a cue was seen.
 */
using System.Collections;
using Common.DataTypes;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.CuesCollection;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// The receiver finds rarity and drop condition in allCues, so the key must exist there.
        /// </summary>
        void AddOwnedCue(RpcBatch batch, string cueKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        void AddOwnedCue(string cueKey);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetWatched(string cueKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetWatched(string cueKey);
    }
}

public sealed class ServerContext
{
    public required Dictionary<string, CueServerContext> allCues;
    public required List<string> ownedCueKeys;
    /// <summary>
    /// A list accepts duplicates, so check before adding; otherwise one removal would leave the cue
    /// unwatched.
    /// </summary>
    public required List<string> unwatchedCueKeys;
}

public sealed class CueServerContext
{
    public CueRarity rarity;
    public required DropCondition dropCondition;
}
