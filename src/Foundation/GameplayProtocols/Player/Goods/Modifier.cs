namespace Common.GameplayProtocols.Player.Goods;

/// <summary>One change of a granted amount, so that the player can be shown where the rest comes from.</summary>
public abstract class Modifier<T> where T : struct
{
    public T beforeModification;
    public T afterModification;
}
