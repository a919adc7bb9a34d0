/*
 * Answers a single question by running the procedure with the given hash.
 */
using QuarnMobile.AsyncOperation;

namespace QuarnMobile.Network.Application.Server;

public interface IRequestHandler : IEndpoint
{
    IAsyncOperation<object?> Execute(uint methodHash, object?[] args);
}
