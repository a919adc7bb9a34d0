/*
 * Starts, stops and updates an automatic turn of the cue.
 */
using Quelnum;

namespace Common.Core.Components.AutoChangeCueAngle;

public interface IController
{
    void StartAngleAutoChanging(quelnum angleDiff);
    void StopAngleAutoChanging();
    void SetAngleDiff(quelnum angleDiff);
}
