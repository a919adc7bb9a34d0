/*
 * Holds the play-assist flag, seeded by the constructor and overwritten by each
 * SetPlayAssistEnabled call.
 */
namespace Common.Core.Components.PlayAssist;

public sealed class Component(bool playAssistEnabled) : IModel, IController
{
    public bool playAssistEnabled { get; private set; } = playAssistEnabled;

    public void SetPlayAssistEnabled(bool enabled) => playAssistEnabled = enabled;
}
