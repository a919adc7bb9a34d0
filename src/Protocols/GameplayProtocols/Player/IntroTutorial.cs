/*
 * Declares the tutorial exchange in both directions: FinishTutorial goes to the server, and
 * SetTutorialFinished goes to the client. ServerContext carries the finished flag with the cue and
 * table settings. Each sender method has a receiver method of the same name, so the two must
 * change together.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.IntroTutorial;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// The batch exists on the sending side only; the receiver's method has no counterpart for
        /// it.
        /// </summary>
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
        IAsyncOperation FinishTutorial();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator FinishTutorial();
    }
}

public sealed class ServerContext
{
    public bool isFinished;
    public required string cueKey;
    public int cueCharges;
    public required TableDifficulty tableDifficulty;

    /// <summary>
    /// These floats are not required, so one left unset stays 0 without a compile error.
    /// </summary>
    public sealed class TableDifficulty
    {
        public float targetCueForceValue;
        public float targetCueAccuracyValue;
        public float targetCueBounceValue;
        public float targetCueSpinValue;
    }
}
