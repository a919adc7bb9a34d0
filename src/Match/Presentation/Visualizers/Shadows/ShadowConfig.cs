using System.Numerics;
using Orvex;

namespace Common.Core.Visualizers.Shadows;

/// <summary>One picture of which a ball's shadow is made. Its z axis points away from the light.</summary>
public class ShadowConfig
{
    /// <summary>Without a picture there is no shadow.</summary>
    public Sprite? sprite;

    /// <summary>From the point where the ball stands.</summary>
    public Vector3 position;
    public Quaternion rotation = Quaternion.Identity;
    public Vector3 scale = Vector3.One;
    public float maxColorIntensity = 1;

    /// <summary>From the part of the light's radius that the ball is away from it.</summary>
    public Curve colorAlphaChanges = Curve.Constant(1);
}
