using Quelnum;

namespace Common.Core.Input;

/// <summary>Angles are in degrees. A turn that goes on by itself is stopped only where asked for.</summary>
public interface ICueAngleInputController
{
    void SetCueAngle(quelnum newCueAngle, bool stopAngleAutoChanging);
    void ChangeCueAngle(quelnum diff, bool stopAngleAutoChanging);
    void StartLocalAngleChange();
    void StopLocalAngleChange();
}
