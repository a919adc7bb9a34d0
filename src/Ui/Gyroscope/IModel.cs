using System.Numerics;

namespace QuarnMobile.Gyroscope;

public interface IModel
{
    /// <summary>How the device is tilted, each way from -1 to 1.</summary>
    Vector2 parallax { get; }
}
