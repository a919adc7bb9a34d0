/*
 * Switches the two calling hints on or off at the client, each on its own; the flag goes both
 * ways, so a hint can also be withdrawn.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ClubMatchCallingPocketTutorials;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetCalling8BallHintAvailable(RpcBatch batch, bool isAvailable);
        void SetCallingAllBallsHintAvailable(RpcBatch batch, bool isAvailable);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetCalling8BallHintAvailable(bool isAvailable);
        void SetCallingAllBallsHintAvailable(bool isAvailable);
    }
}
