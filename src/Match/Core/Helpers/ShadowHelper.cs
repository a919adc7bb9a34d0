using System.Numerics;

namespace Common.Core.Helpers;

public static class ShadowHelper
{
    /// <summary>Away from a light above the table, as long as the ball is from it.</summary>
    public static Vector3 GetShadowDirectionOnSurface(Vector3 objectPosition, Vector3 lightSourceCenter) =>
        (objectPosition - lightSourceCenter) with { Y = 0 };
}
