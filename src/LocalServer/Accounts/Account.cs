using System.Reflection;
using LocalServer.Features;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Presentation;
using DisconnectCodes = Common.Players.IConnection.DisconnectCodes;

namespace LocalServer;

/// <summary>One player on the server, present or not: a document, and the features that work on it.</summary>
public sealed class Account
{
    private readonly Dictionary<Type, object> _clients = [];
    private readonly List<PushCall> _pushes = [];
    private Dictionary<Type, Feature> _features = [];
    private DisconnectCodes.Code? _disconnectCode;

    internal Account(Server server, string publicId, string json)
    {
        this.server = server;
        this.publicId = publicId;
        document = new Document(json, JoinTransaction, fault => server.Report(new InvalidDataException($"A fault in the account {publicId}", fault)));
        RenewFeatures();
    }

    public Server server { get; }
    public string publicId { get; }
    public bool isConnected => session != null;

    internal Document document { get; }
    internal Session? session { get; set; }

    public T Get<T>() where T : Feature => (T)Get(typeof(T));

    public IEnumerable<T> All<T>() => _features.Values.OfType<T>();

    /// <summary>Lets every feature do what has fallen due. The client hears the time first, or it would take the news for early.</summary>
    public void CatchUp()
    {
        var known = _pushes.Count;
        foreach (var feature in _features.Values)
            feature.CatchUp();
        var news = _pushes[known..];
        _pushes.RemoveRange(known, news.Count);
        Get<Timer>().TellTime(hasNews: news.Count > 0);
        _pushes.AddRange(news);
    }

    /// <summary>The fields of features that don't exist stay null.</summary>
    public Snapshot TakeSnapshot()
    {
        var snapshot = Activator.CreateInstance<Snapshot>();
        foreach (var feature in _features.Values)
            feature.Fill(snapshot);
        return snapshot;
    }

    /// <summary>Ends the session, if there is one, after the commit.</summary>
    public void Disconnect(DisconnectCodes.Code code)
    {
        JoinTransaction();
        _disconnectCode = code;
    }

    internal Feature Get(Type type) => _features[type];

    internal T Push<T>() where T : class =>
        (T)(_clients.GetValueOrDefault(typeof(T)) ?? (_clients[typeof(T)] = ProtocolProxy.Create<T>(AddPush)));

    /// <summary>The client will not hear what the transaction has pushed so far.</summary>
    internal void DropPushes() => _pushes.Clear();

    /// <summary>What features remember in their own fields is forgotten.</summary>
    internal void RenewFeatures()
    {
        _features = server.catalog.features.ToDictionary(type => type, type => (Feature)server.Construct(type));
        foreach (var feature in _features.Values)
            feature.account = this;
    }

    internal void LeaveTransaction(bool isCommitted)
    {
        document.Close(isCommitted);
        if (isCommitted)
            session?.Send(_pushes, _disconnectCode);
        _pushes.Clear();
        _disconnectCode = null;
    }

    private void JoinTransaction() => server.accounts.Touch(this);

    private object? AddPush(MethodInfo method, object?[] args)
    {
        JoinTransaction();
        var protocol = method.DeclaringType!.DeclaringType!;
        var goesAlone = protocol.GetNestedType("ISender")!.GetMethod(method.Name)!.ReturnType != typeof(void);
        if (isConnected)
            _pushes.Add(new PushCall(NetworkHelpers.GetMethodHash(protocol, method.Name), server.network.Copy(args), goesAlone));
        return null;
    }
}
