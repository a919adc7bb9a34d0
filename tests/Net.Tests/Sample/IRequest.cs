/*
 * Defines sample requests as pairs of a caller's method, which returns an operation to wait for,
 * and an executor's coroutine of the same name.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Application.Protocol.Request;

namespace Sample;

public interface IRequest : IRpcRequestProtocol<IRequest.ICaller, IRequest.IExecutor>
{
    interface ICaller : IRpcRequestCaller
    {
        IAsyncOperation<string> Greet(string name);
        IAsyncOperation Register(string name);
        IAsyncOperation<string> Ponder();
    }

    interface IExecutor : IRpcRequestExecutor
    {
        /// <summary>
        /// A coroutine can't return a value, so the answer goes into the RpcResult. Register has no
        /// answer and takes none.
        /// </summary>
        IEnumerator Greet(RpcResult<string> result, string name);
        IEnumerator Register(string name);
        IEnumerator Ponder(RpcResult<string> result);
    }
}
