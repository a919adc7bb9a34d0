namespace Common.Core.Components.HardCurrency;

public interface IModel
{
    long amount { get; }
}

public interface IController
{
    void ApplyDelta(long delta);
}

public interface IEvents
{
    event Action? onChanged;
}

/// <summary>The match's own copy of the player's balance; the server's stays the true one.</summary>
public sealed class Component(long amount) : IModel, IController, IEvents
{
    public event Action? onChanged;

    public IModel model => this;
    public IController controller => this;
    public IEvents events => this;

    public long amount { get; private set; } = amount;

    public void ApplyDelta(long delta)
    {
        amount += delta;
        onChanged?.Invoke();
    }
}
