using Client.Services.LocalStorage;
using Common.DataTypes;
using QuarnMobile.Collections;
using QuarnMobile.Storage;

namespace Client.LocalAccount;

using Guid = QuarnMobile.Guid.Guid;

public interface IModel
{
    bool isRegistered { get; }
    string? loginToken { get; }

    /// <summary>Absent only between a <see cref="IController.Clear"/> and the next <see cref="IController.Refresh"/>.</summary>
    string? publicPlayerId { get; }

    Age age { get; }
    bool firstShowGdprCmpCompleted { get; }
}

public interface IController
{
    /// <summary>Takes over what another window has made of the account meanwhile.</summary>
    void Refresh();

    void SetLoginToken(string? loginToken);
    void SetPublicPlayerId(string? publicPlayerId);
    void SetAge(Age age);
    void SetFirstShowGdprCmpCompleted();
    void ChangeAccount(string loginToken, string publicPlayerId, Age age);
    void Clear();
}

/// <summary>The account that this device plays with. Every change is stored at once.</summary>
public sealed class LocalAccount : IModel, IController
{
    private static readonly DoubleLinkedDictionary<Age, AgeContext.Value> _ageCasts = new(
        (Age.NotSpecified, AgeContext.Value.NotSpecified),
        (Age.Child, AgeContext.Value.Child),
        (Age.Adult, AgeContext.Value.Adult));

    private readonly Storage _storage;

    public LocalAccount(Storage storage)
    {
        _storage = storage;
        Refresh();
        if (storage.Read(Schema.eulaABTestGroup, null) != null)
            storage.Remove(Schema.eulaABTestGroup);
    }

    /// <summary>For stores that keep something of the account in memory.</summary>
    public event Action? onCleared;

    public IModel model => this;
    public IController controller => this;
    public bool isRegistered => loginToken != null;
    public string? loginToken { get; private set; }
    public string? publicPlayerId { get; private set; }
    public Age age { get; private set; }
    public bool firstShowGdprCmpCompleted { get; private set; }

    /// <summary>What another window has registered since isn't this one's to change or to forget.</summary>
    private bool isStillStored => _storage.Read(Schema.loginToken, null) == loginToken;

    public void Refresh()
    {
        publicPlayerId = _storage.Read(Schema.publicPlayerId, null);
        loginToken = _storage.Read(Schema.loginToken, null);
        age = _ageCasts.ReverseMap(_storage.Read(Schema.age, null)?.value ?? AgeContext.Value.NotSpecified);
        firstShowGdprCmpCompleted = _storage.Read(Schema.firstShowGdprCmpCompleted, false);
        if (string.IsNullOrEmpty(publicPlayerId))
            SetPublicPlayerId(Guid.Generate());
    }

    public void SetLoginToken(string? loginToken) => Store(Schema.loginToken, this.loginToken = loginToken);

    public void SetPublicPlayerId(string? publicPlayerId) => Store(Schema.publicPlayerId, this.publicPlayerId = publicPlayerId);

    public void SetAge(Age age)
    {
        this.age = age;
        if (isStillStored)
            Store(Schema.age, age == Age.NotSpecified ? null : new AgeContext { value = _ageCasts.Map(age) });
    }

    public void SetFirstShowGdprCmpCompleted() => Store(Schema.firstShowGdprCmpCompleted, firstShowGdprCmpCompleted = true);

    public void ChangeAccount(string? loginToken, string? publicPlayerId, Age age)
    {
        Store(Schema.firstShowGdprCmpCompleted, firstShowGdprCmpCompleted = false);
        SetLoginToken(loginToken);
        SetAge(age);
        SetPublicPlayerId(publicPlayerId);
    }

    public void Clear()
    {
        if (!isStillStored)
            return;
        ChangeAccount(null, null, Age.NotSpecified);
        _storage.Remove(Schema.lastException);
        _storage.Remove(Schema.scheduledNotifications);
        onCleared?.Invoke();
    }

    private void Store<T>(IValue<T> key, T value)
    {
        if (value is null or false)
            _storage.Remove(key);
        else
            _storage.Write(key, value);
    }
}
