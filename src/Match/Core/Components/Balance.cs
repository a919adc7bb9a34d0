namespace Common.Core.Components;

/// <summary>The match's own copy of the player's chips or gems; the server's stays the true one.</summary>
public abstract class Balance(long amount)
{
    public event Action? onChanged;

    public long amount { get; private set; } = amount;

    public void ApplyDelta(long delta)
    {
        amount += delta;
        onChanged?.Invoke();
    }
}
