/*
 * Declares a single request that registers an admin by login and password hash. The caller gets an
 * operation to wait on, while the executor runs as an iterator; the exception types tell the
 * failures apart.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Application.Protocol.Request;

namespace Common.AdminsRegistration;

public interface IRequest : IRpcRequestProtocol<IRequest.ICaller, IRequest.IExecutor>
{
    public interface ICaller : IRpcRequestCaller
    {
        IAsyncOperation Request(string login, uint passwordHash);
    }

    public interface IExecutor : IRpcRequestExecutor
    {
        IEnumerator Request(string login, uint passwordHash);
    }
}

public sealed class InvalidCredentialsException : BaseProtocolException;

public sealed class MaxCountRegisteredAdminsException : BaseProtocolException;

public sealed class UserAlreadyExistsException : BaseProtocolException;
