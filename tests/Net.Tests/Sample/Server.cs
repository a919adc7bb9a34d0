/*
 * Acts as the server side of the tests. Connect checks the token and then gives the connection two
 * handlers, one for reliable and one for unreliable calls. Both write to the same log, so tests
 * can read the order in which calls ran.
 */
using System.Collections;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Application.Server;
using QuarnMobile.Processes;

namespace Sample;

/// <summary>Lets in who has the right token, and serves the sample protocols.</summary>
public sealed class Server(IProcessor processor) : BaseConnectionHandler<IConnection>(processor), IConnection.IAcceptor
{
    private readonly IProcessor _processor = processor;

    public readonly List<string> log = [];

    /// <summary>What the server does as soon as a client is in.</summary>
    public Action<IRpcConnection>? onConnected;

    /// <summary>
    /// Holds the latest connection only. It is set before the token is checked, so tests can also
    /// look at one that was refused.
    /// </summary>
    public IRpcConnection connection { get; private set; } = null!;

    public IEnumerator Connect(IRpcConnection connection, string token)
    {
        this.connection = connection;
        // A wrong token ends the login here, before any handler is added.
        if (token != "token")
            throw new RefusedException { reason = 4 };
        yield return null;
        connection.handlers.Add(new Handler(_processor, log), forbidden: false);
        connection.handlers.Add(new UnreliableHandler(_processor, log), forbidden: false);
        // Runs after the handlers are in place, so the client can be answered whatever this action
        // sets off.
        onConnected?.Invoke(connection);
    }

    private sealed class Handler(IProcessor processor, List<string> log) : BaseRpcHandler<IServer>(processor), IServer.IReceiver
    {
        public void Note(string? text) => log.Add(text ?? "null");

        public IEnumerator NoteSlowly(string? text)
        {
            // The two entries lie a yield apart, so calls that run in between show up between
            // them.
            log.Add($"{text} begins");
            yield return null;
            log.Add($"{text} ends");
        }

        /// <summary>
        /// A negative a is refused with itself as the reason, so Add(-5, 1) gives reason -5. A sum
        /// too large for an int throws an OverflowException instead of wrapping round.
        /// </summary>
        public int Add(int a, int b) => a >= 0 ? checked(a + b) : throw new RefusedException { reason = a };

        public IEnumerator AddSlowly(RpcResult<int> result, int a, int b)
        {
            yield return null;
            // When a is 0 the coroutine ends with no result set, as in AddSlowly(0, 5).
            if (a != 0)
                result.Set(a + b);
        }
    }

    private sealed class UnreliableHandler(IProcessor processor, List<string> log)
        : BaseRpcHandler<IUnreliableServer>(processor), IUnreliableServer.IReceiver
    {
        public void Move(int x) => log.Add($"move {x}");
    }
}
