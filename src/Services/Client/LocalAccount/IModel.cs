using Common.DataTypes;

namespace Client.LocalAccount;

/// <summary>The account that this device plays with.</summary>
public interface IModel
{
    bool isRegistered { get; }
    string? loginToken { get; }
    string? publicPlayerId { get; }
    Age age { get; }
}
