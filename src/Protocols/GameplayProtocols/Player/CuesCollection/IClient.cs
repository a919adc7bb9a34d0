/*
 * Declares the message that adds a cue to the client's owned cues. It sends just the key, since
 * the cue's details are already in ServerContext.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.CuesCollection;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void AddOwnedCue(RpcBatch batch, string cueKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        void AddOwnedCue(string cueKey);
    }
}
