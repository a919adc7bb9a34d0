using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using Common.GameplayProtocols.Player;
using QuarnMobile.Network.Application;

namespace LocalServer;

/// <summary>What the server decides about one thing of one account. All of it runs inside a transaction.</summary>
public abstract class Feature
{
    /// <summary>A clock may be set back by a little.</summary>
    private static readonly TimeSpan _clockSlack = TimeSpan.FromHours(1);

    public Account account { get; internal set; } = null!;

    protected Server server => account.server;
    protected Random random => server.random;

    /// <summary>In whole seconds, as countdowns show them.</summary>
    protected DateTime now => server.calendar.now;

    /// <summary>When all that is daily begins anew.</summary>
    protected DateTime midnight => now.Date.AddDays(1);

    protected static TimeSpan day { get; } = TimeSpan.FromDays(1);

    /// <summary>Does what has fallen due, however much time has passed. It may be called at any time.</summary>
    public virtual void CatchUp()
    {
    }

    /// <summary>The last changes before the snapshot is taken.</summary>
    public virtual void OnLogin()
    {
    }

    public virtual void Fill(Snapshot snapshot)
    {
    }

    /// <summary>The snapshot is on its way; from here on pushes arrive.</summary>
    public virtual void OnConnected()
    {
    }

    public virtual void OnDisconnected()
    {
    }

    protected static void Require([DoesNotReturnIf(false)] bool condition, [CallerArgumentExpression(nameof(condition))] string reason = "")
    {
        if (!condition)
            throw new RequestRefusedException(reason);
    }

    /// <summary>A stored end. One further ahead than it can ever lie was stored while the clock was wrong, and has come.</summary>
    protected DateTime? GetEnd(DateTime? storedUtc, TimeSpan longest) => storedUtc > now + longest + _clockSlack ? now : storedUtc;

    protected string DrawId() => random.GetHexString(16, lowercase: true);

    protected T Get<T>() where T : Feature => account.Get<T>();

    /// <summary>The client's side of a protocol. What is called on it arrives after the commit.</summary>
    protected T Push<T>() where T : class, IRpcReceiver => account.Push<T>();

    protected void Raise<TEvent>(TEvent happened)
    {
        foreach (var listener in account.All<IHears<TEvent>>())
            listener.On(happened);
    }
}

/// <summary>A feature with a section in the account's document.</summary>
public abstract class Feature<TState> : Feature where TState : class
{
    public TState state
    {
        get => account.document.Open(section, Create);
        set => account.document.Replace(section, value);
    }

    private string section => field ??= Json.GetStoredName(GetType());

    /// <summary>For an account that is new, or older than the feature.</summary>
    protected virtual TState Create() => Activator.CreateInstance<TState>();
}

/// <summary>The feature has a public method for each request of the protocol; the server doesn't start otherwise.</summary>
public interface IServes<TProtocol> where TProtocol : IRpcProtocol;

public interface IHears<in TEvent>
{
    void On(TEvent happened);
}

/// <summary>Serves the cheat of the same name, where the server allows cheats.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class CheatAttribute : Attribute;
