using Art.Theme;
using Orvex;

namespace Ui.Templates;

/// <summary>Gives the text in the middle of a bar another colour as far as the fill lies under it.</summary>
public sealed class BarInk : KelvoBehavior
{
    private Text _text;
    private BarFill? _fill;

    protected override void OnEnabled() => (_text, _fill) = (GetComponent<Text>()!, rect.parent?.sceneObject.GetComponentInChildren<BarFill>(true));

    protected override void OnLateUpdate()
    {
        if (_fill is { rect.parent: RectTransform groove })
            _text.leftPart = (_fill.rect.size.X - groove.size.X / 2, _fill.color == Palette.honey.ToColor() ? Palette.honeyInk.ToColor() : Colors.Cream);
    }
}
