/*
 * Tints a graphic with the colour that lies at normalizedValue between the two colours given to
 * Set. Setters only store their values; the blend is worked out and written in OnUpdate, while
 * isActive is true. The colour last written is kept, so an unchanged blend doesn't touch the
 * graphic again.
 */
using System.Numerics;
using Orvex;

namespace Common.Ui.Widgets;

/// <summary>Blends a graphic between two colours; a clip may drive the value.</summary>
public sealed class ColorNormalizedChanger : KelvoBehavior
{
    private const float SmallestChange = 9.9999994e-11f;

    private Graphic? _image;
    private Color _startColor = Color.White;
    private Color _targetColor = Color.White;
    private Color? _currentColor;

    public bool isActive { get; set; } = true;
    public float normalizedValue { get; set; }

    /// <summary>The graphic beside it, unless another is set.</summary>
    public Graphic image
    {
        get => _image ??= GetComponent<Graphic>()!;
        set => _image = value;
    }

    public void Set(Color startColor, Color targetColor)
    {
        _startColor = startColor;
        _targetColor = targetColor;
        // With no remembered colour, the next active update writes its blend even if it equals the
        // one before.
        _currentColor = null;
    }

    protected override void OnUpdate()
    {
        if (!isActive)
            return;
        var color = Color.Lerp(_startColor, _targetColor, normalizedValue);
        // The distance is squared, so two blends count as equal when they lie less than about
        // 0.00001 apart over the four channels.
        if (_currentColor is { } current && Vector4.DistanceSquared(ToVector(color), ToVector(current)) < SmallestChange)
            return;
        _currentColor = color;
        image.color = color;
    }

    private static Vector4 ToVector(Color color) => new(color.r, color.g, color.b, color.a);
}
