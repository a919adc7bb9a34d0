using Common.Core.Components.CueAngle;
using Quelnum;

namespace Common.Core.Input;

public sealed class CueAngleController(
    IModel cueAngleModel, IController cueAngleController, Components.AutoChangeCueAngle.IController autoChangeCueAngleController)
    : ICueAngleInputController
{
    public void SetCueAngle(quelnum newCueAngle, bool stopAngleAutoChanging)
    {
        if (stopAngleAutoChanging)
            autoChangeCueAngleController.StopAngleAutoChanging();
        cueAngleController.SetAngle(newCueAngle);
    }

    public void ChangeCueAngle(quelnum diff, bool stopAngleAutoChanging) =>
        SetCueAngle(cueAngleModel.angle + diff, stopAngleAutoChanging);

    public void StartLocalAngleChange() => cueAngleController.StartLocalAngleChange();

    public void StopLocalAngleChange() => cueAngleController.StopLocalAngleChange();
}
