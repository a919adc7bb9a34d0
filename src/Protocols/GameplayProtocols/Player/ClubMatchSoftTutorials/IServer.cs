/*
 * Lets the client report which tutorial hints it has shown. The calls carry no data and return no
 * value; the one for the opponent's turn stands for the next hint of a series, the others for one
 * hint each.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ClubMatchSoftTutorials;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetNextOpponentTurnHintShown();
        IAsyncOperation SetBallInHandHintShown();
        IAsyncOperation SetTargetBallsSelectedHintShown();
        IAsyncOperation SetBalls8TargetHintShown();
        IAsyncOperation SetHitBallHintShown();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetNextOpponentTurnHintShown();
        IEnumerator SetBallInHandHintShown();
        IEnumerator SetTargetBallsSelectedHintShown();
        IEnumerator SetBalls8TargetHintShown();
        IEnumerator SetHitBallHintShown();
    }
}
