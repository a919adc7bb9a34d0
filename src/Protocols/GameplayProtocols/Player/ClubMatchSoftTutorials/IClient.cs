/*
 * Passes tutorial progress to the client. None of the receiver methods takes an argument, so the
 * name of the method is the whole message. SetTutorialFinished closes the tutorial, and the others
 * each mark a hint as shown.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ClubMatchSoftTutorials;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetTutorialFinished(RpcBatch batch);
        void SetNextOpponentTurnHintShown(RpcBatch batch);
        void SetBallInHandHintShown(RpcBatch batch);
        void SetTargetBallsSelectedHintShown(RpcBatch batch);
        void SetBalls8TargetHintShown(RpcBatch batch);
        void SetHitBallHintShown(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetTutorialFinished();
        void SetNextOpponentTurnHintShown();
        void SetBallInHandHintShown();
        void SetTargetBallsSelectedHintShown();
        void SetBalls8TargetHintShown();
        void SetHitBallHintShown();
    }
}
