/*
 * Keeps one pending flag, false at first; repeated requests merge until SetShown.
 */
namespace Common.Core.Components.ReverseStepToShow;

public sealed class Component : IModel, IController
{
    public bool needShow { get; private set; }

    public void SetNeedToShow() => needShow = true;

    public void SetShown() => needShow = false;
}
