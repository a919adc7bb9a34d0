/*
 * Lets a caller overwrite the play-assist flag.
 */
namespace Common.Core.Components.PlayAssist;

public interface IController
{
    void SetPlayAssistEnabled(bool enabled);
}
