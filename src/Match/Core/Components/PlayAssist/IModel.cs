/*
 * Exposes the play-assist flag for reading, with no setter.
 */
namespace Common.Core.Components.PlayAssist;

public interface IModel
{
    bool playAssistEnabled { get; }
}
