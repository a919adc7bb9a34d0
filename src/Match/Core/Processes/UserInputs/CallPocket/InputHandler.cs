using System.Numerics;
using Billiard.Physics;
using Common.Core.Camera;
using Common.Core.Components.InputLocker;
using Common.Core.Input;

namespace Common.Core.Processes.UserInputs.CallPocket;

/// <summary>A tap near a pocket calls it.</summary>
public sealed class InputHandler(ICallPocketInputController callPocketInputController, IModel inputLockerModel,
    IBilliardCamera billiardCamera, BilliardTableConfig billiardTableConfig, float maxDistanceToPocketForCallByClick)
{
    public event Action<int>? onPocketCalled;

    public void OnPointerClick(Vector2 clickPosition)
    {
        if (!inputLockerModel.enableHandlers)
            return;
        var pocketId = Utilities.GetClosestPocket(
            billiardCamera.GetWorldPosition(clickPosition), billiardTableConfig.pockets, out var distance);
        if (pocketId < 0 || distance > maxDistanceToPocketForCallByClick)
            return;
        callPocketInputController.CallPocket(pocketId);
        onPocketCalled?.Invoke(pocketId);
    }
}
