/*
 * Forwards the spin position as given to its component, without limiting it here.
 */
using Common.Core.Components.SpinPosition;
using Quelnum;

namespace Common.Core.Input;

public sealed class SpinPositionInputController(IController spinPositionController) : ISpinPositionInputController
{
    public void Set(QVector2 position) => spinPositionController.Set(position);
}
