using Art.Theme;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.Core.Pool8.UI;

/// <summary>The badge of a player's level.</summary>
/// <param name="size">The width of the ball that its digits are made for.</param>
public sealed class AccountProgressLevelWidget(float size) : KelvoBehavior
{
    private Text _value;
    private SceneObject _defaultBackground;
    private RectTransform _specialBackgroundAnchor;

    public AccountProgressLevelWidget() : this(38) { }

    /// <param name="levelIndex">Counted from 0, unlike the number shown.</param>
    /// <param name="backgroundTemplate">None for the usual one.</param>
    public void Prepare(long levelIndex, SceneObject? backgroundTemplate)
    {
        _value.text = $"{levelIndex + 1}";
        _defaultBackground.SetActive(backgroundTemplate == null);
        _specialBackgroundAnchor.sceneObject.SetActive(backgroundTemplate != null);
        if (backgroundTemplate == null)
            return;
        _specialBackgroundAnchor.DestroyChildren();
        backgroundTemplate.Instantiate(_specialBackgroundAnchor);
    }

    protected override Node Build() => Box(
        Box().Fill().On(new BallMark(Palette.azure)).As(out _defaultBackground),
        Box().Fill().As(out _specialBackgroundAnchor),
        Parts.Text("", TextStyle.Ball(size, 2)).Style(Parts.Centered).With<Text>(text => text.color = Palette.ink.ToColor())
            .Fill().As(out _value));
}
