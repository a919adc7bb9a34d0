namespace Common.Core.Components.TriangleCollided;

public interface IModel
{
    /// <summary>The rack has been hit.</summary>
    bool isTriangleCollided { get; }
}
