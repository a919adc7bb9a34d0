namespace Common.PlayerAuthorization;

public sealed class RegistrationInfo
{
    /// <summary>An <see cref="ExistingAccount"/> when the player already had one.</summary>
    public required Account account;

    public required PlayerServerClientInfo playerServerClientInfo;
}
