using System.Numerics;
using Orvex;

namespace QuarnMobile.Gyroscope.Core;

/// <summary>Keeps the sensor on only while somebody listens.</summary>
public sealed class Gyroscope
{
    private readonly Device _device = Engine.current.device;
    private readonly bool _supportsGyro = SupportsGyro();
    private Action? _onGyroUpdateInternal;
    private Vector2 _parallax;

    public event Action onGyroUpdateInternal
    {
        add
        {
            if (!_supportsGyro)
                return;
            _onGyroUpdateInternal += value;
            _device.isGyroscopeOn = true;
        }
        remove
        {
            if (!_supportsGyro)
                return;
            _onGyroUpdateInternal -= value;
            _device.isGyroscopeOn = _onGyroUpdateInternal != null;
        }
    }

    public Vector2 parallax => _parallax;

    public static bool SupportsGyro() => Engine.current.device.hasGyroscope;

    public void Update()
    {
        if (!_device.isGyroscopeOn)
            return;
        var gravity = _device.gravity;
        // -1 for a device that stands upright, 1 for one that lies flat
        _parallax = new Vector2(gravity.X, 2 * float.Clamp(gravity.Y + 1, 0, 1) - 1);
        _onGyroUpdateInternal?.Invoke();
    }
}
