/*
 * Flags a purchase as made in a development environment or as first.
 */
namespace Common.GameplayProtocols.Player.IapCurrencyBuyer;

public sealed class Response
{
    public bool developmentEnvironment;
    public bool isFirst;
}
