/*
 * Stores whether play assist is on, starting from the constructor's value. Changes raise no event,
 * so readers must ask again.
 */
namespace Common.Core.Components.PlayAssist;

public interface IModel
{
    bool playAssistEnabled { get; }
}

public interface IController
{
    void SetPlayAssistEnabled(bool enabled);
}

public sealed class Component(bool playAssistEnabled) : IModel, IController
{
    public bool playAssistEnabled { get; private set; } = playAssistEnabled;

    public void SetPlayAssistEnabled(bool enabled) => playAssistEnabled = enabled;
}
