/*
 * Holds a flag saying whether the cue recharge should be shown; it changes only through Set, with
 * no event.
 */
namespace Common.Core.Components.CueChargeUpToShow;

public interface IModel
{
    bool needShow { get; }
}

public interface IController
{
    void Set(bool needShow);
}

public sealed class Component(bool needShow) : IModel, IController
{
    public bool needShow { get; private set; } = needShow;

    public void Set(bool needShow) => this.needShow = needShow;
}
