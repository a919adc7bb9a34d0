using Common.DataTypes;

namespace Client.LocalAccount;

public interface IController
{
    void SetLoginToken(string? loginToken);
    void ChangeAccount(string loginToken, string publicPlayerId, Age age);
    void Clear();
}
