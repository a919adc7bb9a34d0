/*
 * Sets the cue angle in degrees and marks where a local change starts and stops.
 */
using Quelnum;

namespace Common.Core.Components.CueAngle;

public interface IController
{
    void SetAngle(quelnum angle);
    void StartLocalAngleChange();
    void StopLocalAngleChange();
}
