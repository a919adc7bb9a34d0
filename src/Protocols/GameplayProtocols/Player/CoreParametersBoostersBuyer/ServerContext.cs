/*
 * Lists the current booster sales in an order that purchase requests depend on.
 */
namespace Common.GameplayProtocols.Player.CoreParametersBoostersBuyer;

public sealed class ServerContext
{
    public required CoreParametersBoostersSaleServerContext[] coreParametersBoostersSales;
}
