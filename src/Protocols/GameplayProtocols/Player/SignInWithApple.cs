/*
 * Attaches an Apple sign-in to the player. The client sends user id and token, the server pushes
 * the attached id back through SetUserId, and two exceptions cover an expired token and a user who
 * is already attached.
 */
using System.Collections;
using Common.GameplayProtocols.Player.ExternalAuthorization;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.SignInWithApple;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetUserId(RpcBatch batch, string userId);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetUserId(string userId);
    }
}

/// <summary>
/// The mark covers the whole interface, whose one call carries a sign-in token.
/// </summary>
[Secret]
public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation Attach(string userId, string token);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Attach(string userId, string token);
    }
}

public sealed class ServerContext
{
    /// <summary>
    /// Null while no Apple user is attached.
    /// </summary>
    public string? userId;
}

public sealed class ExpiredTokenSoftProtocolException : SoftProtocolException;

/// <summary>
/// A handler for the shared base exception catches this one too.
/// </summary>
public sealed class UserAlreadyAttachedSoftProtocolException : UserAlreadyAttachedException;
