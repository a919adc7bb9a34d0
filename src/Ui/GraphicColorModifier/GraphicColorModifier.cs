using Orvex;
using Ui.Templates;

namespace QuarnMobile.Ui.GraphicColorModifier;

/// <summary>Tints everything on and below its object with a colour of its gradient: at 0 as it is, at 1 as what can't be used.</summary>
public sealed class GraphicColorModifier : Component
{
    private static readonly Gradient _usualColors = new(Color.White, Color.Hex(0x6E7A7D));

    private Gradient _colors = _usualColors;
    private float _target;

    public void SetValue(float t)
    {
        _target = t;
        Refresh();
    }

    public void ChangeColors(Gradient gradient)
    {
        _colors = gradient;
        Refresh();
    }

    protected override void OnEnabled() => Refresh();

    private void Refresh()
    {
        // buttons have a look of their own for that
        if (_colors == _usualColors && GetComponent<ButtonFace>() is { } face)
            face.isOff = _target > 0;
        else
            GetOrAdd<CanvasGroup>().color = _colors.Evaluate(_target);
    }
}
