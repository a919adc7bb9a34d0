/*
 * Executes the sample requests as coroutines that yield at least once, so no answer is ready in
 * the first step. Tests read its public state to see what has run.
 */
using System.Collections;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Application.Server;
using QuarnMobile.Processes;

namespace Sample;

public sealed class RequestServer(IProcessor processor) : BaseRequestHandler<IRequest>(processor), IRequest.IExecutor
{
    public readonly List<string> registered = [];

    /// <summary>
    /// Turns true once Ponder has begun and stays so, which tells a test that the endless request
    /// is under way.
    /// </summary>
    public bool isPondering { get; private set; }

    public IEnumerator Greet(RpcResult<string> result, string name)
    {
        yield return null;
        result.Set($"Hello {name}");
    }

    public IEnumerator Register(string name)
    {
        yield return null;
        // The second registration of a name is refused, and the list keeps the first.
        if (registered.Contains(name))
            throw new RefusedException();
        registered.Add(name);
    }

    public IEnumerator Ponder(RpcResult<string> result)
    {
        isPondering = true;
        while (true)
            yield return null;
    }
}
