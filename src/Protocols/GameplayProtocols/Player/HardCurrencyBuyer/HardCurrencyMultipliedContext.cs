using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.HardCurrencyBuyer;

/// <summary>The larger amount that the first purchase of a pack grants.</summary>
public sealed class HardCurrencyMultipliedContext
{
    public required HardCurrencyClientGood good;
    public float muptiplier;
    public bool unused;
}
