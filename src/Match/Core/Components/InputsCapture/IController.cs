/*
 * Hands out control as a handler, which the owner must give back to ReleaseHandler.
 */
namespace Common.Core.Components.InputsCapture;

public interface IController
{
    IHandler CaptureControlByAutoInput();
    IHandler CaptureControlByRealInput();
    void ReleaseHandler(IHandler? handler);
    void ForceResetInput();
}
