using Orvex;

namespace QuarnMobile.Ui.GraphicColorModifier;

/// <summary>Tints everything on and below its object with a colour of its gradient: at 0 as it is, at 1 as what can't be used.</summary>
public sealed class GraphicColorModifier : Component
{
    private Gradient _colors = new(Color.White, Color.Hex(0x6E7A7D));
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

    private void Refresh() => GetOrAdd<CanvasGroup>().color = _colors.Evaluate(_target);
}
