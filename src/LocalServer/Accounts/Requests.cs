/*
 * Builds a table from method hash to Request by reflection over the feature types, and serves
 * players' calls through it. A feature takes on a whole protocol by implementing IServes of it,
 * while the cheats of IServer are matched one by one by method name. Serve brings the account up
 * to date, then checks and invokes the method in a transaction. If that returns an enumerator,
 * each of its steps gets a transaction of its own before the answer goes out.
 */
using System.Collections;
using System.Reflection;
using Common.GameplayProtocols.Player;
using Common.GameplayProtocols.Player.Cheats;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Presentation;

namespace LocalServer;

/// <summary>Which method of which feature serves each request of a player.</summary>
internal sealed class Requests
{
    private readonly Dictionary<uint, Request> _requests = [];

    public Requests(IEnumerable<Type> features)
    {
        foreach (var feature in features)
        {
            foreach (var serves in feature.GetInterfaces().Where(type => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(IServes<>)))
            {
                foreach (var call in GetCalls(serves.GenericTypeArguments[0]))
                    Add(call, feature);
            }
        }
        // A cheat without a feature is still added, so that Serve can refuse it with a message.
        // Two features with a marked method of the same name make SingleOrDefault throw.
        foreach (var call in GetCalls(typeof(IServer)))
            Add(call, features.SingleOrDefault(feature => feature.GetMethods().Any(method => method.Name == call.Name && method.IsDefined(typeof(CheatAttribute)))));
    }

    public IEnumerable<uint> hashes => _requests.Keys;

    /// <summary>
    /// Throws for an unknown hash; hashes lists those that exist.
    /// </summary>
    public Request this[uint hash] => _requests[hash];

    private static MethodInfo[] GetCalls(Type protocol) => protocol.GetNestedType("ISender")!.GetMethods();

    /// <summary>
    /// A hash that is already there makes Add throw, so two features can't serve the same protocol.
    /// </summary>
    private void Add(MethodInfo call, Type? feature) =>
        _requests.Add(NetworkHelpers.GetMethodHash(call.DeclaringType!.DeclaringType!, call.Name), new Request(call, feature));
}

internal sealed class Request
{
    private readonly Type? _feature;
    private readonly MethodInfo? _method;
    private readonly Type? _resultSlot;
    private readonly bool _isCheat;
    private readonly NullabilityInfo[] _parameters;

    /// <param name="call">As the client sends it.</param>
    /// <param name="feature">None for a cheat that nobody serves.</param>
    public Request(MethodInfo call, Type? feature)
    {
        // The call is declared in the ISender nested in the protocol, hence two steps outwards.
        var protocol = call.DeclaringType!.DeclaringType!;
        name = NetworkHelpers.GetMethodName(protocol, call.Name);
        (_feature, _isCheat) = (feature, protocol == typeof(IServer));
        _parameters = [.. call.GetParameters().Select(new NullabilityInfoContext().Create)];
        if (feature == null)
            return;

        var result = call.ReturnType.GenericTypeArguments.FirstOrDefault();
        var slot = result == null ? null : typeof(RpcResult<>).MakeGenericType(result);
        Type[] arguments = [.. call.GetParameters().Select(parameter => parameter.ParameterType)];
        // A feature may serve a call in two forms. For a call with an int argument and a bool
        // result, they are an IEnumerator method taking RpcResult<bool> and int, or a method
        // taking int and returning bool; the first is preferred. A feature with neither fails
        // here, before any player calls it.
        _method = Find(slot == null ? arguments : [slot, .. arguments], typeof(IEnumerator)) ?? Find(arguments, result ?? typeof(void))
            ?? throw new InvalidOperationException($"{feature.Name} has no public method that fits {name}");
        // Only the enumerator form fills a slot; the other returns its result directly.
        _resultSlot = _method.ReturnType == typeof(IEnumerator) ? slot : null;

        MethodInfo? Find(Type[] parameters, Type returned) =>
            feature.GetMethod(call.Name, parameters) is { } method && method.ReturnType.IsAssignableTo(returned) ? method : null;
    }

    public string name { get; }

    public IEnumerator Serve(Account account, object?[] args, Action<object?> answer)
    {
        var server = account.server;
        // A transaction of its own, so what fell due stays done even if the request is refused.
        server.Transact(account.CatchUp);
        var slot = (IRpcResultObjectGetter?)(_resultSlot == null ? null : Activator.CreateInstance(_resultSlot));
        var returned = Transact(server, () =>
        {
            server.Announce(account, name);
            if (_isCheat && !server.options.allowsCheats)
                throw new CommandExecutionFailedException("This server was started without --cheats");
            if (_method == null)
                throw new CommandExecutionFailedException("This server doesn't know that cheat");
            if (_parameters.Zip(args, IsMissing).Contains(true))
                throw new RequestRefusedException("An argument is missing");
            // Without DoNotWrapExceptions a refusal would arrive inside a
            // TargetInvocationException, and the catch in Transact would miss it.
            return _method.Invoke(account.Get(_feature!), BindingFlags.DoNotWrapExceptions, null, slot == null ? args : [slot, .. args], null);
        });
        // Invoking an iterator method only creates it. Its body runs in the steps below, outside
        // the transaction above.
        if (returned is IEnumerator process)
        {
            yield return StepInTransactions(server, process);
            returned = slot?.Get();
        }
        // Reached only if nothing has thrown; a call without a result answers null.
        answer(returned);
    }

    /// <summary>The wire carries a null anywhere; features rely on what the protocol declares.</summary>
    private static bool IsMissing(NullabilityInfo declared, object? value) => value switch
    {
        null => declared.ReadState == NullabilityState.NotNull,
        IList items => items.Cast<object?>().Any(item => IsMissing(declared.ElementType ?? declared.GenericTypeArguments[0], item)),
        _ => false
    };

    private IEnumerator StepInTransactions(Server server, IEnumerator process)
    {
        // Disposing runs the finally blocks of a process that is given up midway or whose step
        // threw.
        using (process as IDisposable)
        {
            // What a process changed before a yield stays, even if a later step fails. A nested
            // enumerator is wrapped so that its steps get transactions too; anything else it
            // yields is passed on as it is.
            while (Transact(server, process.MoveNext))
                yield return process.Current is IEnumerator nested ? StepInTransactions(server, nested) : process.Current;
        }
    }

    private T Transact<T>(Server server, Func<T> step)
    {
        try
        {
            return server.Transact(step);
        }
        catch (RequestRefusedException refusal) when (_isCheat)
        {
            // For a cheat, a refusal is turned into the exception that the other cheat failures
            // use, with its message kept; ordinary requests let it through unchanged.
            throw new CommandExecutionFailedException(refusal.Message);
        }
    }
}
