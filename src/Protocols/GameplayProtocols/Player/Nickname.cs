/*
 * Defines the messages that carry a player's nickname between client and server. A client asks for
 * a change through IServer.SetNickname, and the server announces a nickname through
 * IClient.NicknameChanged. ValidationException.Of turns an error from the nickname validator into
 * one of the exceptions declared below.
 */
using System.Collections;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;
using static Common.NicknameValidator.NicknameValidator;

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
    /// <summary>
    /// Not required, so an initializer that leaves it out yields 0.
    /// </summary>
    public int maxLength;
}

/// <summary>Why the server refuses a nickname.</summary>
public abstract class ValidationException : SoftProtocolException
{
    /// <summary>
    /// Returns the exception for the caller to throw. An error type without an arm, or null, falls
    /// to the last arm and throws ArgumentOutOfRangeException instead, so a new validator error
    /// needs an arm here. For a forbidden pattern the names are joined under
    /// Data["detectedPatterns"]: "a" and "b" become "a, b".
    /// </summary>
    public static ValidationException Of(IError error) => error switch
    {
        EmptyNameError => new EmptyNameException(),
        TooLongNameError => new MaxLengthExceededException(),
        NotTrimmedError => new NotTrimmedException(),
        NotAvailableSymbolsError => new NonAvailableSymbolsException(),
        ForbiddenPatternError forbidden => new ForbiddenPatternException { Data = { ["detectedPatterns"] = string.Join(", ", forbidden.patternNames) } },
        _ => throw new ArgumentOutOfRangeException(nameof(error)),
    };
}

public sealed class EmptyNameException : ValidationException;

public sealed class MaxLengthExceededException : ValidationException;

public sealed class NonAvailableSymbolsException : ValidationException;

public sealed class NotTrimmedException : ValidationException;

public sealed class ForbiddenPatternException : ValidationException;
