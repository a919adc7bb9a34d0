using Common.Core.Components.CuePull;
using Quelnum;

namespace Common.Core.Input;

public sealed class CuePullController(IController cuePullController, Components.SelectedCue.IModel selectedCueModel) : ICuePullInputController
{
    public void Set(float cuePullValue, quelnum forceNorm) => cuePullController.Set(
        cuePullValue, forceNorm, selectedCueModel.maxForce * forceNorm, selectedCueModel.maxRawForce * forceNorm);
}
