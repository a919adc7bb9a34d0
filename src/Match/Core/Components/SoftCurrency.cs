/*
 * Offers a soft-currency balance under three interfaces; the amount, ApplyDelta and the change
 * event are all inherited from Balance.
 */
namespace Common.Core.Components.SoftCurrency;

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

public sealed class Component(long amount) : Balance(amount), IModel, IController, IEvents
{
    public IModel model => this;
    public IController controller => this;
    public IEvents events => this;
}
