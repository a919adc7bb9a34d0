using Client.LocalAccount;
using Common.DataTypes;

namespace Services.Tests.Client.LocalAccount;

public sealed class FakeLocalAccount : IModel, IController
{
    public bool isRegistered => loginToken != null;
    public string? loginToken { get; set; }
    public string? publicPlayerId { get; set; }
    public Age age { get; set; }
    public bool firstShowGdprCmpCompleted { get; private set; }

    public void Refresh() { }

    public void SetPublicPlayerId(string? publicPlayerId) => this.publicPlayerId = publicPlayerId;

    public void SetAge(Age age) => this.age = age;

    public void SetFirstShowGdprCmpCompleted() => firstShowGdprCmpCompleted = true;

    public void SetLoginToken(string? loginToken) => this.loginToken = loginToken;

    public void ChangeAccount(string loginToken, string publicPlayerId, Age age) =>
        (this.loginToken, this.publicPlayerId, this.age) = (loginToken, publicPlayerId, age);

    public void Clear() => (loginToken, publicPlayerId, age) = (null, null, Age.NotSpecified);
}
