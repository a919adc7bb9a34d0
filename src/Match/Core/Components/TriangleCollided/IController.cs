/*
 * Takes both values, so the flag can also be reset.
 */
namespace Common.Core.Components.TriangleCollided;

public interface IController
{
    void Set(bool isTriangleCollided);
}
