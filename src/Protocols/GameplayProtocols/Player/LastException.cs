using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Exceptions;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.LastException;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetErrors(Error[] errors, int senderBuildNumber);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetErrors(Error[] errors, int senderBuildNumber);
    }
}

public sealed class Error
{
    /// <summary>Of the build that failed, which may be older than the one that reports.</summary>
    public int buildNumber;

    public required ExceptionInfo exceptionInfo;
}
