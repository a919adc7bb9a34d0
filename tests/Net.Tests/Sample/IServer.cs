/*
 * Defines the calls a client makes to the server, in pairs of sender and receiver methods that
 * cover plain and slow calls, with and without a result.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Sample;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    interface ISender : IRpcSender
    {
        IAsyncOperation Note(string? text);
        IAsyncOperation NoteSlowly(string? text);
        IAsyncOperation<int> Add(int a, int b);
        IAsyncOperation<int> AddSlowly(int a, int b);
    }

    interface IReceiver : IRpcReceiver
    {
        void Note(string? text);
        IEnumerator NoteSlowly(string? text);
        /// <summary>
        /// Answers at once by its return value, while AddSlowly may take several steps and fills an
        /// RpcResult.
        /// </summary>
        int Add(int a, int b);
        IEnumerator AddSlowly(RpcResult<int> result, int a, int b);
    }
}
