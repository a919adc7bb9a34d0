/*
 * Counts how often the client showed each calling hint. The methods take no total, so the client
 * has to call once for each showing and not repeat a call.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ClubMatchCallingPocketTutorials;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation IncrementCallingAllBallsHintShown();
        IAsyncOperation IncrementCalling8BallHintShown();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator IncrementCallingAllBallsHintShown();
        IEnumerator IncrementCalling8BallHintShown();
    }
}
