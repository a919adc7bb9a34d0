/*
 * Shows one emoji as a button. Prepare sets its picture, and what a tap does is left to the owner,
 * who gets at the click through clickRegistrator.
 */
using Art.Theme;
using Client.Core.Hud;
using Common.Ui.Buttons;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.Core.Pool8Match.Ui;

public sealed class EmojiReactionWidget : KelvoBehavior
{
    private const float Size = 88;
    private const float PictureSize = 68;

    private Image _image;
    private UiInputClickRegistrator _clickRegistrator;

    /// <summary>
    /// Assigned in Build, so it can't be used before the widget is built.
    /// </summary>
    public UiInputClickRegistrator clickRegistrator => _clickRegistrator;

    public void Prepare(Context context) => _image.sprite = context.sprite;

    protected override Node Build() => Parts.Clickable(Box(Box().Size(PictureSize, PictureSize).As(out _image)).On(new MatchBody()))
        .Size(Size, Size).With<PressedSize>().As(out _clickRegistrator);

    public class Context
    {
        public Sprite sprite = null!;
    }
}
