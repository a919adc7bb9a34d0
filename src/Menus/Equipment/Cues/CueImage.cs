using System.Numerics;
using Art.Theme;
using Orvex;
using static Orvex.Nodes;

namespace Client.Ui.Equipment;

/// <summary>A cue that leans across a card. It is drawn stouter than it is, so that its colours can be told.</summary>
public sealed class CueImage(float length, float lean = 49, float stoutness = .088f) : KelvoBehavior
{
    private SceneObject _stick;
    private Image _stickImage;
    private Image _squareImage;

    /// <param name="icon">A whole cue with its tip at the left, or a square picture of it.</param>
    public void Show(Sprite icon)
    {
        var isSquare = icon.size.X < icon.size.Y * 2;
        _stickImage.sprite = _squareImage.sprite = icon;
        _stick.SetActive(!isSquare);
        _squareImage.sceneObject.SetActive(isSquare);
    }

    protected override Node Build() => Box(
        Box(
            Image(new Halo(Palette.shade.Fade(.5f)).ToSprite()).At(Anchor.Center, -length * .1f, -length * .04f).Size(length, length * stoutness * 2),
            Stick().As(out _stickImage)).Fill().Turn(lean).As(out _stick),
        Box().Fill().As(out _squareImage)).Size(length * .6f, length * .6f);

    private Node Stick()
    {
        var stick = Box().At(Anchor.Center).Size(length, length * stoutness);
        stick.rect.localScale = new Vector3(-1, 1, 1);
        return stick;
    }
}
