using Art.Theme;
using Orvex;

namespace Ui.Templates;

/// <summary>Darkens the letters in the middle of a bar as far as a honey fill lies under them.</summary>
public sealed class BarInk : KelvoBehavior
{
    private Text _text;
    private BarFill? _fill;
    private (string text, float width, float edge) _inked;

    protected override void OnEnabled() => (_text, _fill) = (GetComponent<Text>()!, rect.parent?.sceneObject.GetComponentInChildren<BarFill>(true));

    protected override void OnLateUpdate()
    {
        if (_fill is not { rect.parent: RectTransform groove } || _fill.color != Palette.honey.ToColor())
            return;
        var shown = (_text.text, rect.size.X, edge: _fill.rect.size.X - groove.size.X / 2);
        if (_inked == shown)
            return;
        _inked = shown;
        for (var letter = 0; letter < _text.letterCount; letter++)
        {
            var middle = (_text.PlaceOf(letter).X + _text.PlaceOf(letter + 1).X) / 2;
            _text.SetLetterColor(letter, middle < shown.edge ? Palette.honeyInk.ToColor() : _text.color);
        }
    }
}
