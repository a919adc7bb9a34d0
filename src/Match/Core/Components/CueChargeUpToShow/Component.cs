/*
 * Stores the show flag as given, and raises no event.
 */
namespace Common.Core.Components.CueChargeUpToShow;

public sealed class Component(bool needShow) : IModel, IController
{
    public bool needShow { get; private set; } = needShow;

    public void Set(bool needShow) => this.needShow = needShow;
}
