using System.Numerics;

namespace Common.Core.Camera;

/// <summary>The match's camera. Screen positions are in pixels from the bottom left.</summary>
public interface IBilliardCamera
{
    Vector2 GetScreenPosition(Vector3 worldPosition);

    /// <summary>How long a ball's radius at this place is on the screen.</summary>
    float GetScreenBallRadius(float radius, Vector3 worldPosition);

    /// <summary>Only x and z are of use: the camera looks down on the table.</summary>
    Vector3 GetWorldPosition(Vector2 screenPosition);
}
