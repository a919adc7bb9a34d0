/*
 * Keeps track of the hints shown during a player's first club matches. The client reports a hint
 * through IServer once it has been shown, and IClient has the same messages in the other
 * direction, plus the one that ends the tutorial. ServerContext holds the progress: a flag for
 * each one-time hint and an index for the series shown in the opponent's turn.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ClubMatchSoftTutorials;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetTutorialFinished(RpcBatch batch);
        /// <summary>
        /// The call names no hint, so it can only mean the one that nextOpponentTurnHint points at,
        /// for example a step from 0 to 1.
        /// </summary>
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

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Steps through a series, while the other calls here each set one flag; repeating it is
        /// therefore not the same as repeating those.
        /// </summary>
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

public sealed class ServerContext
{
    /// <summary>
    /// Has no call in IServer, so the client cannot report the end of the tutorial itself.
    /// </summary>
    public bool isFinished;

    /// <summary>Index of the next of the hints that come while the opponent plays.</summary>
    public int nextOpponentTurnHint;

    public bool ballInHandHintShown;
    public bool targetBallsSelectedHintShown;
    public bool balls8TargetHintShown;
    public bool hitBallHintShown;
}
