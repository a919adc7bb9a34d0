using System.Numerics;
using Orvex;

namespace Common.Core.Processes.UserInputs.Api;

/// <summary>Covers the screen while the player may not act.</summary>
public interface IControlLocker
{
    event Action<PointerEvent>? onPointerDown;
    void SetRayCastBlock(bool isActive);
    void ShowRestrictedHint(Vector2 screenPos);
}
