/*
 * Records a critical bonus on a currency grant as a multiplier.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class CritCurrencyModifier : BaseCurrencyModifier
{
    public float multiplier;
}
