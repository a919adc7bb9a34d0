/*
 * Models the bonus state by subclass, so a reward exists just while active.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.AdsWinnerSoftBonus;

public class BaseContext;

public sealed class InactiveContext : BaseContext;

public sealed class ActiveContext : BaseContext
{
    public required SoftCurrencyClientGood reward;
}
