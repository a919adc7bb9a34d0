/*
 * Tells in advance whether a control capture may be attempted.
 */
namespace Common.Core.Components.InputsCapture;

public interface IModel
{
    bool CanCaptureControl();
}
