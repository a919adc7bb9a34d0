/*
 * Steadies a screen point by running its two coordinates through separate InputFilters with the
 * same delay and clock, fed and cleared together.
 */
using System.Numerics;
using Orvex;

namespace Common.Core.UI.InputHandlers;

public sealed class InputFilterVector2(float delayMilliseconds, Frame frame)
{
    private readonly InputFilter _filterX = new(delayMilliseconds, frame);
    private readonly InputFilter _filterY = new(delayMilliseconds, frame);

    public void AddValue(float x, float y)
    {
        _filterX.AddValue(x);
        _filterY.AddValue(y);
    }

    /// <summary>
    /// The axes settle independently, so the result may be a point the finger never touched.
    /// </summary>
    public Vector2 GetValue() => new(_filterX.GetValue(), _filterY.GetValue());

    public bool HaveNewValues() => _filterX.HaveNewValues() && _filterY.HaveNewValues();

    public void Clear()
    {
        _filterX.Clear();
        _filterY.Clear();
    }
}
