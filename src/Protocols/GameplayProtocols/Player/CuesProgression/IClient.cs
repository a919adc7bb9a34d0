/*
 * Sends cue progression changes to the client as differences, not totals, so a lost or repeated
 * message would leave the points wrong. Each receiver method takes its sender's arguments without
 * the batch.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.CuesProgression;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void CueUnlocked(RpcBatch batch, string cueKey, int initialLevelIndex);
        void CuePointsAdded(RpcBatch batch, string cueKey, int pointsAdded);
        void CueUpgraded(RpcBatch batch, string cueKey, int pointsSubtracted);
    }

    public interface IReceiver : IRpcReceiver
    {
        void CueUnlocked(string cueKey, int initialLevelIndex);
        void CuePointsAdded(string cueKey, int pointsAdded);
        void CueUpgraded(string cueKey, int pointsSubtracted);
    }
}
