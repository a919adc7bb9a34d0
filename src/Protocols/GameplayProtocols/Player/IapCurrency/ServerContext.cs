namespace Common.GameplayProtocols.Player.IapCurrency;

public sealed class ServerContext
{
    /// <summary>Purchases paid and not yet consumed, oldest first; one may stand here more than once.</summary>
    public required List<string> iapKeys;
}
