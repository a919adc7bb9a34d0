/*
 * Keeps one pending flag, not a count: several SetNeedToShow calls before SetShown still leave one
 * request.
 */
namespace Common.Core.Components.ReverseStepToShow;

public interface IModel
{
    bool needShow { get; }
}

public interface IController
{
    void SetNeedToShow();
    void SetShown();
}

public sealed class Component : IModel, IController
{
    public bool needShow { get; private set; }

    public void SetNeedToShow() => needShow = true;

    public void SetShown() => needShow = false;
}
