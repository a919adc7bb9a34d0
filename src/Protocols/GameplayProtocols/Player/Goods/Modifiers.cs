using QuarnMobile.MathHelpers;

namespace Common.GameplayProtocols.Player.Goods;

/// <summary>One change of a granted amount, so that the player can be shown where the rest comes from.</summary>
public abstract class Modifier<T> where T : struct
{
    public T beforeModification;
    public T afterModification;
}

public abstract class BaseAccountProgressModifier : Modifier<long>;

public abstract class BaseCueModifier : Modifier<int>;

public abstract class BaseCurrencyModifier : Modifier<long>;

public sealed class CritCueModifier : BaseCueModifier
{
    public float multiplier;
}

public sealed class CritCurrencyModifier : BaseCurrencyModifier
{
    public float multiplier;
}

public sealed class LeagueAccountProgressModifier : BaseAccountProgressModifier
{
    public Multiplier multiplier;
}

public sealed class LeagueCueModifier : BaseCueModifier
{
    public int delta;
}

public sealed class LeagueCurrencyModifier : BaseCurrencyModifier
{
    public int delta;
}
