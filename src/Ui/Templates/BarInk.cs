using Art.Theme;
using Orvex;

namespace Ui.Templates;

/// <summary>Gives the letters in the middle of a bar another colour as far as the fill lies under them.</summary>
public sealed class BarInk : KelvoBehavior
{
    private Text _text;
    private BarFill? _fill;
    private (string text, float width, float edge, Color fill, Color ink) _inked;

    protected override void OnEnabled() => (_text, _fill) = (GetComponent<Text>()!, rect.parent?.sceneObject.GetComponentInChildren<BarFill>(true));

    protected override void OnLateUpdate()
    {
        if (_fill is not { rect.parent: RectTransform groove })
            return;
        var shown = (_text.text, rect.size.X, edge: _fill.rect.size.X - groove.size.X / 2, _fill.color, _text.color);
        if (_inked == shown)
            return;
        _inked = shown;
        var onFill = _fill.color == Palette.honey.ToColor() ? Palette.honeyInk.ToColor() : Colors.Cream;
        for (var letter = 0; letter < _text.letterCount; letter++)
        {
            var middle = (_text.PlaceOf(letter).X + _text.PlaceOf(letter + 1).X) / 2;
            _text.SetLetterColor(letter, middle < shown.edge ? onFill : _text.color);
        }
    }
}
