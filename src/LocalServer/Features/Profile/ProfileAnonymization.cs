using DisconnectCodes = Common.Players.IConnection.DisconnectCodes;

namespace LocalServer.Features;

/// <summary>Deletes the profile for good, after asking twice. Its login tokens stay, so that the player's other devices learn of it.</summary>
public sealed class ProfileAnonymization(Analytics analytics) : Feature, IServes<Wire.ProfileAnonymization.IServer>
{
    private string? _confirmationToken;

    public string Start() => _confirmationToken = Accounts.CreateToken();

    public void Cancel() => _confirmationToken = null;

    public void Finish(string confirmationToken)
    {
        Require(_confirmationToken != null && confirmationToken == _confirmationToken, "That is not the token of this session");
        analytics.Forget(account);
        server.accounts.Erase(account);
        Get<Access>().state.isAnonymized = true;
        account.Disconnect(DisconnectCodes.AccountAnonymized);
    }
}
