using System.Collections;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Nickname;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void NicknameChanged(RpcBatch batch, string nickname);
    }

    public interface IReceiver : IRpcReceiver
    {
        void NicknameChanged(string nickname);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetNickname(string nickname);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetNickname(string nickname);
    }
}

public sealed class ServerContext
{
    public required string nickname;
    public int maxLength;
}

/// <summary>Why the server refuses a nickname.</summary>
public abstract class ValidationException : SoftProtocolException;

public sealed class EmptyNameException : ValidationException;

public sealed class MaxLengthExceededException : ValidationException;

public sealed class NonAvailableSymbolsException : ValidationException;

public sealed class NotTrimmedException : ValidationException;

public sealed class ForbiddenPatternException : ValidationException;
