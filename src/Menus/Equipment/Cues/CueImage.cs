using System.Numerics;
using Art.Theme;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;

namespace Client.Ui.Equipment;

/// <summary>A cue that leans across a card. It is drawn stouter than it is, so that its colours can be told.</summary>
public sealed class CueImage(float length, float lean = 49, float stoutness = .088f) : KelvoBehavior
{
    private SceneObject _stick;
    private Image _stickImage;
    private Image _shadowImage;
    private Image _squareImage;

    /// <param name="icon">A whole cue with its tip at the left, or a square picture of it.</param>
    public void Show(Sprite icon)
    {
        var isSquare = icon.size.X < icon.size.Y * 2;
        _stickImage.sprite = _shadowImage.sprite = _squareImage.sprite = icon;
        _stick.SetActive(!isSquare);
        _squareImage.sceneObject.SetActive(isSquare);
    }

    protected override Node Build() => Box(
        Box(
            Stick(-length * .03f).With<Image>(shadow => shadow.color = Palette.shade.Fade(.28f).ToColor()).As(out _shadowImage),
            Stick(0).As(out _stickImage)).Fill().Turn(lean).As(out _stick),
        Box().Fill().As(out _squareImage)).Size(length * .6f, length * .6f);

    private Node Stick(float y)
    {
        var stick = Box().At(Anchor.Center, 0, y).Size(length, length * stoutness);
        stick.rect.localScale = new Vector3(-1, 1, 1);
        return stick;
    }
}
